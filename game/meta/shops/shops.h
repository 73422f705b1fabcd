#pragma once

struct Feature;
extern const Feature shops;
