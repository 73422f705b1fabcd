#pragma once
#include "engine/object.h"

#include <string>

class Label;
class NativeActivity;

// The kit of the contest partner, as this machine plays it: it keeps the best submission with the player's
// account, and answers to PlanetArcade by name in a later frame.
class ContestKit : public Component
{
public:
    static ContestKit& create(NativeActivity& activity, bool isDebug);
    void SubmitScore(const std::string& clientID, int mainScore, int subScore, const std::string& callback);

private:
    bool isDebug = false;
};

// Hands scores to the partner's contest.
class PlanetArcadeSubmitScore : public Component
{
public:
    static PlanetArcadeSubmitScore* GetInstance();
    void CallAndroidPlanetArcadeSDK(); // before the first score
    void PlanetArcadeSDKSubmitScore(int mainScore, int subScore);

    bool isDebug = false;

private:
    Ref<ContestKit> jc;
};

// Writes down what the partner answers.
class PlanetArcade : public Component
{
public:
    void SubmitCallback(const std::string& isSuccess) { note("SubmitCallback = " + isSuccess); }
    void SubmitLevelCallback(const std::string& isSuccess) { note("SubmitLevelCallback = " + isSuccess); }

    Ref<Label> txtResult;

private:
    void note(const std::string& line);
};
