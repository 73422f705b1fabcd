#include "relay/net/Bus.h"
#include "relay/net/LocalFolder.h"
#include "tests/relay/Site.h"
#include "tests/relay/guest.h"

#include <csignal>
#include <gtest/gtest.h>
#include <list>
#include <netinet/in.h>

// After TLS, libnats 3.10 frees OpenSSL's list of compressions, but not what is on it.
extern "C" const char* __lsan_default_suppressions() { return "leak:CRYPTO_malloc"; }

// Real servers, real relays and real time. Nothing here asks how fast: `links_test` counts the seconds.
namespace {

struct RelayNetwork : testing::Test
{
    Guest& connected(const relay::Login& login)
    {
        relay::NetworkRelay network({.login = login});
        return connected();
    }

    Guest& connected()
    {
        Guest& guest = guests.emplace_back();
        guest.connect();
        EXPECT_TRUE(until([&] { return !guest.heard.empty(); }));
        return guest;
    }

    // Both are in a room of their own, and have heard nothing since.
    std::pair<Guest&, Guest&> paired(const relay::Login& first, const relay::Login& second)
    {
        Guest& one = connected(first);
        Guest& other = connected(second);
        const std::string name = std::to_string(guests.size());
        one.findNamedRoom(name, 2);
        EXPECT_TRUE(hears(one, "joined 1")) << one.heard;
        other.findNamedRoom(name, 2);
        EXPECT_TRUE(hears(one, "entered 2") && hears(other, "joined 2")) << other.heard;
        one.news();
        other.news();
        return {one, other};
    }

    bool until(const std::function<bool()>& isDone)
    {
        for (const double end = relay::secondsNow() + 30; !isDone();) {
            if (relay::secondsNow() > end) return false;
            std::this_thread::sleep_for(std::chrono::milliseconds(2));
            for (Guest& guest : guests)
                if (&guest != frozen) guest.poll();
        }
        return true;
    }

    bool hears(Guest& guest, const std::string& what)
    {
        return until([&] { return guest.hasHeard(what); });
    }

    std::list<Guest> guests;
    const Guest* frozen = nullptr;
};

TEST_F(RelayNetwork, FriendsMeetOverTlsAndHearEverythingInOrder)
{
    Site site("friends");
    auto [ann, bob] = paired(site.login(), site.login());
    std::string expected;
    for (int number = 100; number < 200; ++number) {
        ann.say(std::to_string(number));
        expected += "1:" + std::to_string(number) + ", ";
    }
    ASSERT_TRUE(hears(bob, "1:199"));
    const std::string longest(relay::longestEvent, '\0');
    ann.say(longest);
    ann.disconnect();
    EXPECT_TRUE(hears(bob, "left 1"));
    EXPECT_EQ(bob.news(), expected + "1:" + longest + ", left 1");

    bob.leaveRoom();
    EXPECT_TRUE(hears(bob, "outside, master"));
    bob.findRoom("t", 0, 2);
    EXPECT_TRUE(hears(bob, "joined 1 of 1"));
    EXPECT_EQ(connected(site.login()).playersOnline(), 1);

    site.startRelay(0, {"--count", "1999"});
    EXPECT_TRUE(hears(bob, "reset"));
    EXPECT_EQ(connected(site.login()).playersOnline(), 1999);
}

TEST_F(RelayNetwork, NobodyIsTrustedWithoutProof)
{
    const Site plain("local"), secure("friends"), misnamed("friends", "elsewhere.example");
    const relay::Login good = secure.login();
    const auto changed = [](relay::Login login, std::string relay::Login::*field, const std::string& value) {
        login.*field = value;
        return login;
    };
    const std::pair<const char*, relay::Login> refused[] = {
        {"wrong password", changed(good, &relay::Login::password, "guess")},
        {"unknown authority", changed(good, &relay::Login::authorityFile, "")},
        {"another authority", changed(good, &relay::Login::authorityFile, misnamed.login().authorityFile)},
        {"another host's certificate", misnamed.login()},
        {"no TLS on offer",
         changed(plain.login(), &relay::Login::address, "tls://" + plain.login().address)}};
    for (const auto& [what, login] : refused) EXPECT_EQ(connected(login).news(), "unreachable") << what;
    EXPECT_EQ(connected(good).news(), "master");
}

TEST_F(RelayNetwork, AServerWithoutAPasswordDoesNotStart)
{
    const TemporaryFolder folder;
    for (const char* empty : {"VANTREL_RELAY_PASSWORD", "VANTREL_RELAY_SERVICE_PASSWORD"}) {
        relay::Command command{
            .words = {relay::serverProgram(), "--config", relay::serverConfiguration("local.conf")},
            .environment = {{"VANTREL_RELAY_PASSWORD", relay::drawPassword()},
                            {"VANTREL_RELAY_SERVICE_PASSWORD", relay::drawPassword()}},
            .folder = folder.path};
        command.environment[empty] = "";
        relay::Process server(command);
        EXPECT_TRUE(until([&] { return !server.isRunning(); })) << empty;
    }
}

TEST_F(RelayNetwork, APlayerCanNeitherReadSecretsNorSpeakForTheRelay)
{
    const Site site("local");
    const relay::Secret secret = relay::drawSecret();
    const std::string own = relay::downSubject(secret);
    relay::Bus spy([login = site.login()] { return login; }, {{own}, {"vr.hello"}, {"vr.shard.*.*"}, {">"}});
    ASSERT_TRUE(until([&] { return spy.isReady(); }));
    paired(site.login(), site.login());

    spy.publish(own, relay::bytesOf("forged"));
    spy.publish(relay::countSubject, relay::bytesOf("7 1000"));
    spy.publish(relay::helloSubject, relay::encode(secret, {.type = relay::Packet::Type::hello}));
    const std::vector<relay::Bus::Delivery> heard = spy.take(30);
    ASSERT_EQ(heard.size(), 1u);
    EXPECT_EQ(heard[0].bytes, relay::encode({.type = relay::Packet::Type::hello, .message = {.player = 2}}));
}

TEST_F(RelayNetwork, AClusterCountsAllShardsAndLosesNothingWithAServer)
{
    Site site("cluster");
    relay::Login both = site.login(0);
    both.address += site.login(1).address;
    std::vector<std::pair<Guest&, Guest&>> rooms;
    for (int room = 0; room < 12; ++room) rooms.push_back(paired(both, site.login(2)));
    Guest& watcher = connected(site.login(2));
    EXPECT_TRUE(until([&] { return watcher.playersOnline() == 24; }));
    watcher.findRoom("t", 0, 2);
    EXPECT_TRUE(until([&] { return watcher.playersOnline() == 25; })) << "who waits hears of himself, too";

    // What is sent to a frozen server is lost with it.
    site.servers[0]->signal(SIGSTOP);
    for (auto& [one, other] : rooms) one.say("before");
    std::this_thread::sleep_for(std::chrono::milliseconds(100));
    site.servers[0].reset();
    for (auto& [one, other] : rooms) one.say("after");
    for (auto& [one, other] : rooms) {
        ASSERT_TRUE(hears(other, "after")) << other.heard;
        EXPECT_EQ(other.news(), "1:before, 1:after");
        EXPECT_EQ(one.news(), "");
    }
}

// Each takes 8 s, so they share them.
TEST_F(RelayNetwork, ADeadPeerRelayOrServerIsNoticed)
{
    Site healthy("local"), withoutRelay("local"), withoutServer("local"), withFrozenServer("local");
    auto [hung, left] = paired(healthy.login(), healthy.login());
    auto [quiet, idle] = paired(healthy.login(), healthy.login());
    std::vector<Guest*> cutOff;
    for (const Site* site : {&withoutRelay, &withoutServer, &withFrozenServer}) {
        cutOff.push_back(&paired(site->login(), site->login()).first);
        cutOff.push_back(&connected(site->login()));
        cutOff.back()->news();
    }

    frozen = &hung;
    withoutRelay.relays[0].reset();
    withoutServer.servers[0].reset();
    withFrozenServer.servers[0]->signal(SIGSTOP);
    EXPECT_EQ(connected(withoutRelay.login()).news(), "unreachable");

    EXPECT_TRUE(hears(left, "left 1"));
    for (Guest* guest : cutOff) {
        EXPECT_TRUE(until([&] { return !guest->isConnected(); }));
        EXPECT_EQ(guest->news(), "timeout");
    }
    frozen = nullptr;
    EXPECT_TRUE(hears(hung, "reset"));
    EXPECT_EQ(quiet.news() + idle.news(), "");
}

// Those that work in the folder: the private relay and its server.
std::map<std::string, pid_t> processesIn(const std::filesystem::path& folder)
{
    std::map<std::string, pid_t> processes;
    for (const auto& entry : std::filesystem::directory_iterator("/proc")) {
        std::error_code gone;
        if (std::filesystem::read_symlink(entry.path() / "cwd", gone) != folder) continue;
        const std::string name = std::filesystem::read_symlink(entry.path() / "exe", gone).filename();
        processes[name] = std::stoi(entry.path().filename());
    }
    return processes;
}

TEST_F(RelayNetwork, ThePrivateRelayComesWithTheFirstGameAndGoesWithTheLast)
{
    const TemporaryFolder temporary;
    const std::filesystem::path folder = std::filesystem::canonical(temporary.path) / "relay";
    std::optional<relay::NetworkRelay> first, second;
    first.emplace(relay::NetworkRelay::Settings{.localFolder = folder});
    EXPECT_EQ(connected().playersOnline(), relay::crowd);
    guests.clear();

    const pid_t killed = processesIn(folder).at("vantrel-relay");
    kill(killed, SIGKILL);
    EXPECT_TRUE(until([&] { return processesIn(folder).empty(); }));

    // Both find no relay, and start one.
    Guest &ann = guests.emplace_back(), &bob = guests.emplace_back();
    ann.connect();
    second.emplace(relay::NetworkRelay::Settings{.localFolder = folder});
    bob.connect();
    for (Guest* guest : {&ann, &bob}) {
        ASSERT_TRUE(hears(*guest, "master")) << guest->heard;
        EXPECT_LT(guest->playersOnline(), 2);
        guest->findRoom("t", 0, 2);
    }
    EXPECT_TRUE(until([&] { return ann.playersInRoom() == 2 && bob.playersInRoom() == 2; }));

    const auto running = processesIn(folder);
    ann.disconnect();
    first.reset();
    EXPECT_TRUE(hears(bob, "left"));
    EXPECT_EQ(connected().playersOnline(), relay::crowd);
    EXPECT_EQ(processesIn(folder), running);

    guests.clear();
    second.reset();
    EXPECT_TRUE(until([&] { return processesIn(folder).empty(); }));
}

TEST_F(RelayNetwork, AFolderThatOthersCanWriteIsNotUsed)
{
    const TemporaryFolder folder;
    std::filesystem::permissions(folder.path, std::filesystem::perms::all);
    std::string trouble;
    relay::NetworkRelay network(
        {.localFolder = folder.path, .report = [&](const auto& why) { trouble = why; }});
    EXPECT_EQ(connected().news(), "unreachable");
    EXPECT_NE(trouble.find("private"), trouble.npos);
}

// Nobody takes these connections. Each server is given up after 2 s, which the program doesn't wait for.
TEST(RelayAtTheEnd, ServersThatDoNotAnswerHoldNoProgramUp)
{
    GTEST_FLAG_SET(death_test_style, "threadsafe");
    const auto endWhileConnecting = [] {
        alarm(20);
        const int silent = socket(AF_INET, SOCK_STREAM | SOCK_CLOEXEC, 0);
        sockaddr_in place{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
        socklen_t size = sizeof place;
        bind(silent, reinterpret_cast<sockaddr*>(&place), size);
        listen(silent, 1);
        getsockname(silent, reinterpret_cast<sockaddr*>(&place), &size);
        const std::string server = "127.0.0.1:" + std::to_string(ntohs(place.sin_port)) + ",";
        std::string address;
        for (int i = 0; i < 20; ++i) address += server;
        relay::NetworkRelay network({.login = {.address = address}});
        Guest().connect();
        accept(silent, nullptr, nullptr); // the worker has begun
        std::exit(0);
    };
    EXPECT_EXIT(endWhileConnecting(), testing::ExitedWithCode(0), "");
}

TEST(RelayAddress, OnlyThisMachineIsReachedInTheClear)
{
    for (const char* near : {"127.0.0.1:4222", "nats://localhost", "[::1]:1, 127.9.9.9"})
        EXPECT_FALSE(relay::serversOf(near).needTls) << near;
    for (const char* far :
         {"tls://localhost", "a.example", "127.0.0.1.example:1", "localhost,10.0.0.1", "[::2]"})
        EXPECT_TRUE(relay::serversOf(far).needTls) << far;
    for (const char* wrong :
         {"nats://a.example", "localhost:1@a.example", "ws://localhost", "[::1", ":1", " , "})
        EXPECT_THROW(relay::serversOf(wrong), std::runtime_error) << wrong;
}

}
