#include "game/modes/adventure/tales/tales.h"

namespace adventure {

const char* SucceseText(ADVENTURE_TYPE adventureID, EVENT_TYPE eventID, int SelectNum, bool isSuccese)
{
    for (const Tale& tale : adventureID == ADVENTURE_TYPE::magic ? schoolTales() : forestTales())
        if (tale.event == eventID && tale.number == SelectNum)
            return (isSuccese ? tale.success : tale.failure).told();
    return "";
}

}
