// relay_load [CASE…]: puts load on servers and relays of its own, on loopback, and prints a line for each
// case. All of them take some two minutes. It fails when something was lost; the times are for the reader to
// judge.
#include "bench/relay/Crowd.h"

#include <csignal>
#include <cstdio>
#include <iterator>
#include <sys/resource.h>
#include <utility>

namespace {

using relay::secondsNow;

struct Usage
{
    explicit Usage(const relay::Process& process)
    {
        std::ifstream facts("/proc/" + std::to_string(process.id()) + "/stat");
        const std::vector<std::string> fields{std::istream_iterator<std::string>(facts), {}};
        seconds = (std::stod(fields.at(13)) + std::stod(fields.at(14))) / sysconf(_SC_CLK_TCK);
        megabytes = std::stod(fields.at(23)) * sysconf(_SC_PAGESIZE) / 1e6;
    }

    double seconds; // of a core
    double megabytes;
};

bool reportRace(Crowd& crowd)
{
    const int dropped = crowd.sum(&Racer::losses);
    std::printf(
        "%zu of %zu delivered, %d out of order, %d dropped, p50 %.2f ms, p99 %.2f ms, longest gap %.1f s",
        crowd.delays.size(), crowd.expected, crowd.outOfOrder, dropped, crowd.delay(0.5), crowd.delay(0.99),
        crowd.longestGap);
    return crowd.delays.size() == crowd.expected && crowd.outOfOrder == 0 && dropped == 0;
}

bool searchAtOnce()
{
    const Site site("local");
    Crowd crowd(site, 200);
    const double start = secondsNow();
    crowd.seat(2);
    std::printf("200 paired in %.0f ms", 1000 * (secondsNow() - start));
    return crowd.all([](const Racer& racer) { return racer.joins == 1; });
}

bool gameToGame()
{
    const Site site("local");
    Crowd crowd(site, 2);
    crowd.seat(2);
    crowd.race(10, 20);
    return reportRace(crowd);
}

bool fullHouse()
{
    const Site site("local");
    Crowd crowd(site, 2000);
    crowd.seat(4);
    const Usage serverBefore(*site.servers[0]), relayBefore(*site.relays[0]);
    const double start = secondsNow();
    crowd.race(20, 2);
    const double seconds = secondsNow() - start;
    const Usage server(*site.servers[0]), shard(*site.relays[0]);
    std::printf("server %.2f cores, %.0f MB; relay %.2f cores, %.0f MB; ",
                (server.seconds - serverBefore.seconds) / seconds, server.megabytes,
                (shard.seconds - relayBefore.seconds) / seconds, shard.megabytes);
    return reportRace(crowd);
}

bool frozenPeer()
{
    const Site site("local");
    Crowd crowd(site, 2);
    crowd.seat(2);
    crowd.race(1, 2);
    crowd.frozen = &crowd.racers[0];
    std::printf("noticed in %.2f s", crowd.await([&] { return crowd.racers[1].departures == 1; }, "notice"));
    return true;
}

bool raceWhileAServerGets(int signal, int players)
{
    const Site site("cluster");
    Crowd crowd(site, players);
    crowd.seat(4, 30);
    crowd.race(20, 2, [&] { site.servers[0]->signal(signal); });
    return reportRace(crowd);
}

bool restartedRelay()
{
    Site site("cluster");
    Crowd crowd(site, 600);
    crowd.seat(4, 30);
    crowd.race(2, 2);
    const double start = secondsNow();
    site.startRelay(0);
    double lastLoss = start;
    int losses = 0;
    crowd.until(
        [&] {
            const int now = crowd.sum(&Racer::losses);
            if (std::exchange(losses, now) != now) lastLoss = secondsNow();
            return false;
        },
        9);
    std::printf("%d of 600 disconnected within %.1f s; the others: ", losses, lastLoss - start);
    for (Racer& racer : crowd.racers) racer.losses = racer.heardAt = 0;
    crowd.race(2, 2);
    const bool areRoomsWhole = crowd.all([](const Racer& racer) { return racer.playersInRoom() % 4 == 0; });
    return reportRace(crowd) && areRoomsWhole && losses > 0 && losses < 600;
}

bool tierStep()
{
    const Site site("local");
    int stayed = 0, torn = 0;
    for (int round = 0; round < 300; ++round) {
        Crowd crowd(site, 2);
        Racer &waiting = crowd.racers[0], &coming = crowd.racers[1];
        waiting.findRoom("t", round, 2);
        crowd.await([&] { return waiting.joins == 1; }, "join");
        if (round % 2 == 0) waiting.leaveRoom();
        coming.findRoom("t", round, 2);
        if (round % 2 == 1) waiting.leaveRoom();
        crowd.await(
            [&] { return coming.joins == 1 && (waiting.masters == 2 || waiting.playersInRoom() == 2); },
            "settle");
        crowd.until([] { return false; }, 0.01);
        stayed += waiting.playersInRoom() == 2;
        torn += coming.departures > 0 || (waiting.playersInRoom() == 2) != (coming.playersInRoom() == 2);
    }
    std::printf("of 300 steps, %d were refused for the one who came, %d torn", stayed, torn);
    return torn == 0;
}

bool frameWithFrozenServer()
{
    const Site site("local");
    Crowd crowd(site, 2);
    crowd.seat(2);
    site.servers[0]->signal(SIGSTOP);
    crowd.longestCall = 0;
    crowd.race(5, 20);
    std::printf("longest call %.3f ms, with the disconnection", 1000 * crowd.longestCall);
    return crowd.sum(&Racer::losses) == 2;
}

bool goodbye()
{
    const Site site("local");
    double longest = 0;
    for (int round = 0; round < 50; ++round) {
        Crowd crowd(site, 2);
        crowd.seat(2);
        crowd.racers[0].disconnect();
        longest = std::max(longest, crowd.await([&] { return crowd.racers[1].departures == 1; }, "notice"));
    }
    std::printf("the slowest of 50 was heard after %.1f ms", 1000 * longest);
    return true;
}

struct Case
{
    const char* name;
    bool (*run)();
};

constexpr Case cases[] = {{"search", searchAtOnce},
                          {"latency", gameToGame},
                          {"full", fullHouse},
                          {"peer-frozen", frozenPeer},
                          {"server-killed", [] { return raceWhileAServerGets(SIGKILL, 2000); }},
                          {"server-frozen", [] { return raceWhileAServerGets(SIGSTOP, 600); }},
                          {"relay-restarted", restartedRelay},
                          {"tier-step", tierStep},
                          {"frame", frameWithFrozenServer},
                          {"goodbye", goodbye}};

bool runAndReport(const Case& chosen)
{
    std::printf("%-16s", chosen.name);
    bool hasHeld = false;
    try {
        hasHeld = chosen.run();
    } catch (const std::exception& error) {
        std::printf("%s", error.what());
    }
    double load = 0;
    getloadavg(&load, 1);
    std::printf(" (load %.1f)%s\n", load, hasHeld ? "" : " FAILED");
    std::fflush(stdout);
    return hasHeld;
}

void allowAllSockets()
{
    rlimit files;
    getrlimit(RLIMIT_NOFILE, &files);
    files.rlim_cur = files.rlim_max;
    setrlimit(RLIMIT_NOFILE, &files);
}

}

int main(int count, char** words)
{
    std::vector<Case> chosen;
    for (const std::string_view word : std::span(words, count).subspan(1)) {
        const Case* named = std::ranges::find(cases, word, &Case::name);
        if (named == std::end(cases)) {
            std::puts("The cases are:");
            for (const Case& known : cases) std::printf("  %s\n", known.name);
            return 2;
        }
        chosen.push_back(*named);
    }
    if (chosen.empty()) chosen.assign(std::begin(cases), std::end(cases));

    allowAllSockets();
    setenv("SSL_CERT_FILE", "/dev/null", 1); // else each connection reads all of the machine's authorities
    alarm(600);                              // whatever happens; servers and relays go with this process
    return std::ranges::count_if(chosen, runAndReport) == std::ssize(chosen) ? 0 : 1;
}
