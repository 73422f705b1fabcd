#include "game/kit/feature.h"

Component* instantiateByPath(std::string_view path, Object& parent)
{
    for (const Feature* feature : features())
        for (const TemplateRow& row : feature->templates)
            if (row.path == path) return &row.make(parent.addChild(std::string(path)));
    return nullptr;
}
