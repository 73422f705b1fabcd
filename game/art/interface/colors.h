#pragma once
#include "game/art/palette.h"

namespace art {
// Materials of windows and buttons; `line` is the thick lower edge. Brighter than the world behind them.
constexpr Color paper = rgb(0xfff1d6);

constexpr Ramp paperRim = ramp(0xfffbe8, 0xffdca6, 0xf2bc80, 0xa9695a);
constexpr Ramp greenTones = ramp(0xc4f56a, 0x62cc3d, 0x3fa84a, 0x27764f);
constexpr Ramp blueTones = ramp(0x8eeaff, 0x36b2f5, 0x2f8ae6, 0x2a5bb8);
constexpr Ramp yellowTones = ramp(0xfff58a, 0xffcb30, 0xf9a828, 0xc96a2b);
constexpr Ramp redTones = ramp(0xffa98a, 0xf7565a, 0xdc3c5c, 0x9c2858);
constexpr Ramp purpleTones = ramp(0xe3b3ff, 0xa867f5, 0x8a4be0, 0x5c32a0);
constexpr Ramp orangeTones = ramp(0xffd27a, 0xff9636, 0xf0742f, 0xab4430);
constexpr Ramp greyTones = ramp(0xeeebf2, 0xbeb8c9, 0xa098b0, 0x6f6682);
constexpr Ramp whiteTones = ramp(0xffffff, 0xfff6e4, 0xf0dcc0, 0xc09a86);
constexpr Ramp darkTones = ramp(0x6a5a8c, 0x473a66, 0x3a2d56, 0x291e40);
}
