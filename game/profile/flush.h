#pragma once
#include "game/profile/SaveData.h"

// How most operations of the profile end: what changed is marked already, and asked for or not, it is
// flushed.
inline void flushIf(bool isUpdateSaveData)
{
    if (isUpdateSaveData) SaveData::Instance()->updateSaveData();
}
