#include "game/events/chuseok2022/event.h"

#include "game/kit/claims.h"
#include "game/profile/UserData.h"

namespace chuseok2022 {

std::vector<Reward> storyRewards(int level)
{
    switch (level) {
    case farmhand:
        return {Reward::emoticon(EMOTICON_ID::bunnyyut)};
    case taffy:
        return {Reward::stairs(RIZUDO_ID::YAKGWA)};
    case reaper:
        return {Reward::character(CHAR_ID::CHAR_KOREAREAPER)};
    case satto:
        return {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::satto),
                Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::satto)};
    case fenfire:
        return {Reward::pet(PET_ID::PET_FENFIRE)};
    case alewife:
        return {Reward::emoticon(EMOTICON_ID::saleswomanfan)};
    case bandits:
        return {Reward::stairs(RIZUDO_ID::JANGDOKDAE)};
    case samulnori:
        return {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::royalhair),
                Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::royalhanbok)};
    case bongsantal:
        return {Reward::character(CHAR_ID::CHAR_BONGSANTAL)};
    default:
        return {};
    }
}

const ChuseokStageInfo& currentStory() { return stories[areStoriesOver() ? reaper : levelCount.get()]; }

bool giveAnswer(bool isRight)
{
    const bool isLocked = !isRight && wasWrong.get();
    if (areStoriesOver() || isAcquitted() || isLocked || !pay(answerPrice)) return false;
    wasWrong.set(!isRight);
    if (isRight) stageCount.add(1);
    flushSave();
    return true;
}

bool completeStory()
{
    const auto nextStory = [] {
        stageCount.set(0);
        levelCount.add(1);
    };
    return claim(isAcquitted() && !areStoriesOver(), nextStory, storyRewards(levelCount.get()));
}

}
