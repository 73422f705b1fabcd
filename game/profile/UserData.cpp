/*
 * Has the profile loaded when it is created and passes changes on to SaveData, as marks first and
 * as a flush on request.
 */
#include "game/profile/UserData.h"
#include "game/core/GameData.h"
#include "game/profile/InitData_ios.h"

UserData::UserData() = default;
UserData::~UserData() = default;

void flushSave() { SaveData::Instance()->updateSaveData(); }

void UserData::prepare() { GameData::Instance(); }

void UserData::created()
{
    InitData_ios::Instance()->initData();
    // BestScore is read below, so the load has to be over by now.
    adCount = 0;
    // Whoever has never come far starts with the lesson.
    if (BestScore <= 49) selectedModeID = MODE_ID::TUTORIAL;
}

void UserData::store(SAVE_DATA key, bool isUpdateSaveData) { store({key}, isUpdateSaveData); }

void UserData::store(std::initializer_list<SAVE_DATA> keys, bool isUpdateSaveData)
{
    SaveData& save = *SaveData::Instance();
    // All marks come before the flush, so one write covers them.
    for (const SAVE_DATA key : keys) save.mark(key);
    if (isUpdateSaveData) save.updateSaveData();
}
