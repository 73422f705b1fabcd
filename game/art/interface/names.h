#pragma once
#include <string_view>

// The interface kit: the pictures that every screen is built from. They are known by their text, too.
struct Kit
{
    using Name = std::string_view;

    // Windows stretch to any size from 102 units on. A popup is a `window` with a `titleBand` over its upper
    // edge.
    static constexpr Name window = "window";
    static constexpr Name windowBlue = "window_blue";
    static constexpr Name windowDark = "window_dark";
    static constexpr Name windowList = "window_list"; // sunk into a window, for lists and pictures
    static constexpr Name windowCell = "window_cell";
    static constexpr Name windowCellOn = "window_cell_on";
    static constexpr Name windowCellOff = "window_cell_off";
    static constexpr Name speechBubble = "speech_bubble";
    static constexpr Name toast = "toast";

    // Title bands, 72 units high. One that is some 70 units wider than its window has its folded ends beside
    // it.
    static constexpr Name titleBand = "title_band";
    static constexpr Name titleBandRed = "title_band_red";
    static constexpr Name titleBandGreen = "title_band_green";
    static constexpr Name titleBandPurple = "title_band_purple";
    static constexpr Name titleBandYellow = "title_band_yellow";

    // Buttons stretch from 60 × 60 units on. A caption or icon stands 6 units above the middle, because of
    // the thick lower edge. The name + "_pressed" is the pressed look.
    static constexpr Name buttonGreen = "button_green";
    static constexpr Name buttonBlue = "button_blue";
    static constexpr Name buttonYellow = "button_yellow";
    static constexpr Name buttonRed = "button_red";
    static constexpr Name buttonGrey = "button_grey";
    static constexpr Name buttonPurple = "button_purple";
    static constexpr Name buttonOrange = "button_orange";
    static constexpr Name buttonWhite = "button_white";
    static constexpr Name buttonDark = "button_dark";

    // The same for a single icon, 108 × 114 units.
    static constexpr Name roundGreen = "round_green";
    static constexpr Name roundBlue = "round_blue";
    static constexpr Name roundYellow = "round_yellow";
    static constexpr Name roundRed = "round_red";
    static constexpr Name roundGrey = "round_grey";
    static constexpr Name roundPurple = "round_purple";
    static constexpr Name roundOrange = "round_orange";
    static constexpr Name roundWhite = "round_white";
    static constexpr Name roundDark = "round_dark";

    static constexpr Name buttonClose = "button_close";
    static constexpr Name tabOn = "tab_on";
    static constexpr Name tabOff = "tab_off";
    static constexpr Name toggleOn = "toggle_on";
    static constexpr Name toggleOff = "toggle_off";
    static constexpr Name checkOn = "check_on";
    static constexpr Name checkOff = "check_off";

    // The two buttons of a run, with "_pressed".
    static constexpr Name runClimb = "run_climb";
    static constexpr Name runTurn = "run_turn";

    // Gauges: a frame and a fill of the same size; the fill is a Sprite with setFill().
    static constexpr Name gaugeFrame = "gauge_frame";
    static constexpr Name gaugeFill = "gauge_fill";
    static constexpr Name gaugeFillFlash = "gauge_fill_flash"; // shown for a moment when something refills it
    static constexpr Name gaugeFrameFlash = "gauge_frame_flash"; // over all of it, when it is full
    static constexpr Name gaugeFillBlue = "gauge_fill_blue";
    static constexpr Name gaugeFillRed = "gauge_fill_red";
    static constexpr Name gaugeFillGreen = "gauge_fill_green";
    static constexpr Name progressFrame = "progress_frame";
    static constexpr Name progressFill = "progress_fill";
    static constexpr Name progressFillBlue = "progress_fill_blue";
    static constexpr Name progressFillRed = "progress_fill_red";
    static constexpr Name progressFillGreen = "progress_fill_green";

    static constexpr Name badgeNew = "badge_new";
    static constexpr Name badgeNotice = "badge_notice";
    static constexpr Name badgeCount = "badge_count";   // for a number
    static constexpr Name panelNumber = "panel_number"; // a dark strip behind a number
    static constexpr Name panelLight = "panel_light";
    static constexpr Name dotOn = "dot_on"; // pages
    static constexpr Name dotOff = "dot_off";
    static constexpr Name divider = "divider";
    static constexpr Name shine = "shine"; // rays behind something won
    static constexpr Name hand = "hand";
    static constexpr Name logo = "logo";
    static constexpr Name keyA = "key_a";
    static constexpr Name keyS = "key_s";
    static constexpr Name keyH = "key_h";
    static constexpr Name keyJ = "key_j";

    // Icons, some 54 units high: white signs for coloured buttons, things in their own colours for anywhere.
    static constexpr Name coin = "icon_coin";
    static constexpr Name gem = "icon_gem";
    static constexpr Name crystal = "icon_crystal";
    static constexpr Name ticket = "icon_ticket";
    static constexpr Name play = "icon_play";
    static constexpr Name pause = "icon_pause";
    static constexpr Name home = "icon_home";
    static constexpr Name retry = "icon_retry";
    static constexpr Name back = "icon_back";
    static constexpr Name settings = "icon_settings";
    static constexpr Name soundOn = "icon_sound_on";
    static constexpr Name musicOn = "icon_music_on";
    static constexpr Name vibrationOn = "icon_vibration_on";
    static constexpr Name swap = "icon_swap";
    static constexpr Name keyboard = "icon_keyboard";
    static constexpr Name arrowLeft = "icon_arrow_left";
    static constexpr Name arrowRight = "icon_arrow_right";
    static constexpr Name arrowUp = "icon_arrow_up";
    static constexpr Name arrowDown = "icon_arrow_down";
    static constexpr Name plus = "icon_plus";
    static constexpr Name check = "icon_check";
    static constexpr Name cross = "icon_cross";
    static constexpr Name share = "icon_share";
    static constexpr Name info = "icon_info";
    static constexpr Name list = "icon_list";
    static constexpr Name edit = "icon_edit";
    static constexpr Name shop = "icon_shop";
    static constexpr Name character = "icon_character";
    static constexpr Name mission = "icon_mission";
    static constexpr Name mode = "icon_mode";
    static constexpr Name pet = "icon_pet";
    static constexpr Name map = "icon_map";
    static constexpr Name trophy = "icon_trophy";
    static constexpr Name gift = "icon_gift";
    static constexpr Name video = "icon_video";
    static constexpr Name lock = "icon_lock";
    static constexpr Name unlock = "icon_unlock";
    static constexpr Name star = "icon_star";
    static constexpr Name heart = "icon_heart";
    static constexpr Name crown = "icon_crown";
    static constexpr Name clock = "icon_clock";
    static constexpr Name mail = "icon_mail";
    static constexpr Name calendar = "icon_calendar";
    static constexpr Name elevator = "icon_elevator";
    static constexpr Name shirt = "icon_shirt";
    static constexpr Name emoticon = "icon_emoticon";
    static constexpr Name medal = "icon_medal";
    static constexpr Name save = "icon_save";
    static constexpr Name load = "icon_load";
    static constexpr Name coupon = "icon_coupon";
    static constexpr Name revive = "icon_revive";
};
