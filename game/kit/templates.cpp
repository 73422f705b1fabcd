#include "game/kit/templates.h"

#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/new_day.h"
#include "game/kit/stair_event.h"

#include <cctype>

namespace {
template <class Fits> const TemplateRow* findTemplate(Fits fits)
{
    for (const Feature* feature : features())
        for (const TemplateRow& row : feature->templates)
            if (row.open && fits(row)) return &row;
    return nullptr;
}

const TemplateRow* templateAt(std::string_view path)
{
    const auto lower = [](unsigned char letter) { return std::tolower(letter); };
    return findTemplate([&](const TemplateRow& row) {
        return !path.empty() && std::ranges::equal(row.path, path, {}, lower, lower);
    });
}
}

Object& uiRoot() { return *hub().UIMgr; }

bool hasTemplate(std::string_view path) { return templateAt(path); }

Object& openRow(const TemplateRow& row, const Opening& with, Object& parent)
{
    Object& object = parent.addChild(std::string(row.path.empty() ? row.name : row.path));
    row.open(object, with);
    nameStairs(row, object);
    if (row.changesDaily)
        onNewDay(object, [&row, with, &object, &parent] {
            openRow(row, with, parent);
            object.destroy();
        });
    return object;
}

Ref<Object> openTemplate(std::string_view path, const Opening& with, Object& parent)
{
    const TemplateRow* row = templateAt(path);
    if (!row) {
        logError("No template has the path " + std::string(path));
        with.closed.answer();
        return nullptr;
    }
    noteOpened(*row);
    return openRow(*row, with, parent);
}

bool openScene(UI_SCENE scene)
{
    const TemplateRow* row = findTemplate([&](const TemplateRow& each) { return each.scene == scene; });
    if (!row) return false;
    const auto isLive = [&](const auto& child) { return child->name == row->path && !child->isDying(); };
    if (std::ranges::none_of(uiRoot().children(), isLive)) openTemplate(row->path);
    return true;
}
