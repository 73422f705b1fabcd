#pragma once
#include "game/kit/ScenePopup.h"
#include "game/screens/episodes/episodes.h"

// The scene that an episode is entered by, in the lobby's place; also any other that fills the screen, such
// as a room. `setBusy` is its one gate: no button, bar or back key answers while something plays.
//
//     EventWitchManager() : EpisodeHub(EPISODE_ID::WITCH) {}
//     void initEventWitch()
//     {
//         scene().sprite("witch_yard", {});
//         addTitle(); addShareButton(); addBottomBar();
//     }
//     void onSelectPlayButton() override { startRun({CHAR_ID::CHAR_SALESMAN, 4}); }
class EpisodeHub : public ScenePopup
{
public:
    void layout(Layout& ui) final; // takes the lobby's place and starts the episode's music
    void onSelectClose() override; // by the back key and the bar's home button: to the lobby

protected:
    explicit EpisodeHub(EPISODE_ID id) : episode(episodeDef(id)) {}

    // All three have the middle of the screen as their origin. A backdrop of 320 × 540 pixels fills any
    // window.
    Layout scene();    // what is in a shared picture
    Layout controls(); // over it; hidden while a picture is taken
    Layout topEdge();  // controls again, but from the middle of the upper edge
    void showControls(bool isShown);

    void addTitle();       // in the middle of the uppermost 110 units
    void addShareButton(); // right of it: "share"
    // "home" and "play" with the day's plays, in the lowest 190 units; without a play the video "charge".
    void addBottomBar(const PlayButtonLook& look = {});
    void addResetNote(); // beside the count of plays: tomorrow brings new ones
    void removeResetNote();
    void showPlayButton(bool isShown); // with its video; home stays

    virtual void onSelectPlayButton() {}          // the bar's, when a play is left: calls `startRun`
    virtual void posing(bool /*isPosing*/) {}     // a picture is about to be taken, or its popup has closed
    bool startRun(const EpisodeCostume& costume); // the hub goes

    const EpisodeDef& episode;

private:
    void onSelectShareButton();

    Ref<Object> sceneRoot, controlsRoot, playButton;
};
