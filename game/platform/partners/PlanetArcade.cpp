#include "game/platform/partners/PlanetArcade.h"

#include "engine/log.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/account.h"

ContestKit& ContestKit::create(NativeActivity& activity, bool isDebug)
{
    ContestKit* const made = activity.get<ContestKit>();
    ContestKit& kit = made ? *made : activity.object().add<ContestKit>();
    kit.isDebug = isDebug;
    return kit;
}

void ContestKit::SubmitScore(const std::string& clientID, int mainScore, int subScore,
                             const std::string& callback)
{
    if (isDebug) logNote("Contest score " + std::to_string(mainScore) + " / " + std::to_string(subScore));
    const auto book = openAccountBook("contest");
    const std::pair<std::int64_t, std::int64_t> submitted{mainScore, subScore};
    if (submitted > std::pair{book->number(clientID + "_main"), book->number(clientID + "_sub")}) {
        book->set(clientID + "_main", mainScore);
        book->set(clientID + "_sub", subScore);
        book->save();
    }
    const std::string isSuccess = book->finish() ? "true" : "false";
    afterReal(0, {this, [this, callback, isSuccess] {
                      PlanetArcade* const listener = world().find<PlanetArcade>();
                      if (listener && callback == "SubmitCallback") listener->SubmitCallback(isSuccess);
                      if (listener && callback == "SubmitLevelCallback")
                          listener->SubmitLevelCallback(isSuccess);
                  }});
}

PlanetArcadeSubmitScore* PlanetArcadeSubmitScore::GetInstance()
{
    static Ref<PlanetArcadeSubmitScore> _instance;
    if (!_instance)
        _instance =
            World::current().kept().addChild("PlanetArcadeSubmitScore").add<PlanetArcadeSubmitScore>();
    return _instance.get();
}

void PlanetArcadeSubmitScore::CallAndroidPlanetArcadeSDK()
{
    jc = ContestKit::create(*AndroidPluginManager::GetInstance()->_activity, isDebug);
}

void PlanetArcadeSubmitScore::PlanetArcadeSDKSubmitScore(int mainScore, int subScore)
{
    jc->SubmitScore("clientId", mainScore, subScore, "SubmitCallback");
}

void PlanetArcade::note(const std::string& line)
{
    if (txtResult) txtResult->setText(txtResult->text() + line + '\n');
}
