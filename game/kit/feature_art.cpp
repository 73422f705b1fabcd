#include "game/art/rows/shelf.h"
#include "game/kit/feature.h"

const art::Shelf& art::shelf()
{
    static const Shelf all = [] {
        Shelf rows;
        rows.add(commonRows());
        for (const Feature* feature : features()) {
            rows.add(*feature->art);
            rows.add(*feature->sounds);
        }
        return rows;
    }();
    return all;
}
