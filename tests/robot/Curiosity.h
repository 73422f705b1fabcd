#pragma once
#include <algorithm>
#include <map>
#include <string>
#include <vector>

// Remembers where buttons lead and how often they were touched, and so knows the way to what is least known.
class Curiosity
{
public:
    using Place = std::string;

    void startDay()
    {
        for (auto& [place, ways] : map)
            for (auto& [name, way] : ways) way.today = 0;
    }

    void see(const Place& place, const std::vector<std::string>& buttons)
    {
        for (auto& [name, way] : map[place]) way.isThere = false;
        for (const std::string& name : buttons) map[place][name].isThere = true;
        weighPlaces();
    }

    double appeal(const Place& place, const std::string& button) { return appeal(place, map[place][button]); }

    void touched(const Place& place, const std::string& button, const Place& reached)
    {
        Way& way = map[place][button];
        ++way.today;
        ++way.ever;
        way.leadsTo = reached;
    }

private:
    struct Way
    {
        int today = 0, ever = 0;
        bool isThere = true;
        Place leadsTo;
    };

    double appeal(const Place& place, const Way& way)
    {
        const double own = (1 + 8.0 / (1 + way.ever)) / ((1 + way.today) * (1 + way.today));
        const double beyond = way.leadsTo == place ? 0 : worth[way.leadsTo] * 0.8;
        return std::max(own, beyond / (1 + way.today * 0.2));
    }

    void weighPlaces()
    {
        for (int round = 0; round < 3; ++round)
            for (const auto& [place, ways] : map) {
                double best = 0;
                for (const auto& [name, way] : ways)
                    if (way.isThere) best = std::max(best, appeal(place, way));
                worth[place] = best;
            }
    }

    std::map<Place, std::map<std::string, Way>> map;
    std::map<Place, double> worth;
};
