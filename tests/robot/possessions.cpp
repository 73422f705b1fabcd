#include "tests/robot/possessions.h"

#include "game/core/GameData.h"
#include "game/profile/UserData.h"

#include <iostream>

std::set<std::string> possessions()
{
    const UserData& profile = user();
    std::set<std::string> owned;
    const auto add = [&](const char* kind, auto id, const std::string& which = "") {
        owned.insert(kind + (":" + std::string(enumName(id))) + (which.empty() ? "" : "/" + which));
    };
    const auto addFlagged = [&](const char* kind, const auto& flags) {
        for (const auto& [id, isOwned] : flags)
            if (isOwned) add(kind, id);
    };
    const auto addNumbered = [&](const char* kind, const auto& lists) {
        for (const auto& [id, list] : lists)
            for (const int index : list) add(kind, id, std::to_string(index));
    };
    const auto addParts = [&](const char* kind, const auto& families) {
        for (const auto& [family, parts] : families)
            for (const auto& [part, copies] : parts) add(kind, family, std::to_string(part));
    };
    addFlagged("character", profile.charDictionary);
    addFlagged("map", profile.mapDictionary);
    addFlagged("stairs", profile.rizudoDictionary);
    addFlagged("buttons", profile.buttonSkinDictionary);
    addFlagged("emoticon", profile.emoticonDictionary);
    addNumbered("skin", profile.charSkinIsUnlockDictionary);
    addNumbered("awakening", profile.petAwakenDic);
    addParts("part", profile.customCharacterUnlockDic);
    addParts("pet-part", profile.petCustomUnlockDic);
    for (const auto& [pet, record] : profile.petDictionary)
        if (profile.getPetInfo(pet).isGet) add("pet", pet);
    for (const auto& [place, pieces] : profile.furnitureDictionary)
        for (const auto& [piece, isOwned] : pieces)
            if (isOwned) add("furniture", place, piece);
    for (const auto& [character, titles] : profile.charTitleRewardDictionary)
        for (const std::string& title : titles) add("title", character, title);
    return owned;
}

bool printPossessions()
{
    for (const std::string& thing : possessions()) std::cout << "owns " << thing << '\n';
    return !SaveData::Instance()->isDamaged();
}
