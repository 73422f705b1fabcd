#include "engine/font.h"
#include "engine/preferences.h"
#include "tests/support/temporary_folder.h"

#include <csignal>
#include <cstdio>
#include <fstream>
#include <gtest/gtest.h>
#include <sys/wait.h>

// The program itself, started as a player would.
namespace {
struct Ending
{
    int status = 0;
    std::string said;
};

Ending startProgram(const std::filesystem::path& in, const std::string& environment,
                    const std::string& options)
{
    const auto program = std::filesystem::read_symlink("/proc/self/exe").replace_filename("vantrel");
    setenv("PROGRAM", program.c_str(), 1); // whatever signs are in its path
    const std::string command = "cd '" + in.string() + "' && timeout 60 env -u DISPLAY -u WAYLAND_DISPLAY " +
                                "-u XDG_RUNTIME_DIR -u SDL_VIDEODRIVER ASAN_OPTIONS=detect_leaks=0 " +
                                "VANTREL_RELAY_FOLDER=relay " + environment + " \"$PROGRAM\" " + options +
                                " 2>&1";
    Ending ending;
    FILE* output = popen(command.c_str(), "r");
    for (char line[512]; std::fgets(line, sizeof line, output);) ending.said += line;
    const int status = pclose(output);
    ending.status = WEXITSTATUS(status);
    return ending;
}

TEST(Program, SaysWhyItCannotStart)
{
    const TemporaryFolder folder;
    const Preferences otherGame(folder.path / "taken");
    const struct
    {
        const char *environment, *options;
        int status;
        const char* says;
    } starts[] = {{"", "--profile --mute", 2, "--profile DIR"},
                  {"", "--profile free --mute", 1, "no window can be opened"},
                  {"", "--profile taken --mute", 1, "in use"},
                  {"VANTREL_FONT=none.ttf", "--profile free --mute", 1, "no font was found"}};
    for (const auto& start : starts) {
        const Ending ending = startProgram(folder.path, start.environment, start.options);
        EXPECT_EQ(ending.status, start.status) << start.options;
        EXPECT_NE(ending.said.find(start.says), std::string::npos) << ending.said;
    }
    EXPECT_FALSE(std::filesystem::exists(folder.path / "--mute"));
}

// The profile is a stranger's, and would like to write where it pleases.
TEST(Program, EndsProperlyWithItsTerminalAndWritesOnlyWhereItsOwnerSays)
{
    const TemporaryFolder folder;
    const std::filesystem::path profile = folder.path / "profile", victim = folder.path / "bashrc";
    {
        Preferences stored(profile);
        stored.set("analytics_log", victim.string());
        stored.set("first_run_token", "\nrun this\n");
        stored.set("account_folder", (folder.path / "elsewhere").string());
        stored.save();
    }
    const auto program = std::filesystem::read_symlink("/proc/self/exe").replace_filename("vantrel");
    const std::string log = "VANTREL_ANALYTICS_LOG=" + (folder.path / "log").string();
    const pid_t game = fork();
    if (game == 0) {
        std::signal(SIGHUP, SIG_DFL); // under nohup it would stay ignored
        execlp("env", "env", "SDL_VIDEODRIVER=dummy", "ASAN_OPTIONS=detect_leaks=0", log.c_str(),
               "VANTREL_FIRST_RUN_TOKEN=two\nlines", program.c_str(), "--profile", profile.c_str(), "--mute",
               nullptr);
        _exit(1);
    }
    for (int tries = 0; tries < 600 && !std::filesystem::exists(folder.path / "log"); ++tries)
        usleep(100'000);
    sleep(1);
    kill(game, SIGHUP);
    int status = -1;
    waitpid(game, &status, 0);
    EXPECT_TRUE(WIFEXITED(status) && WEXITSTATUS(status) == 0) << "the run in progress is lost";
    EXPECT_FALSE(std::filesystem::exists(victim) || std::filesystem::exists(folder.path / "elsewhere"));
    std::stringstream events;
    events << std::ifstream(folder.path / "log").rdbuf();
    EXPECT_NE(events.str().find("token=two lines\n"), std::string::npos) << events.str();
}

// A process has one font, so this one gets a process of its own.
TEST(Program, AFontWithoutKoreanDrawsTheLettersThatItHas)
{
    const char* latin = "/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf";
    if (!std::filesystem::exists(latin)) GTEST_SKIP() << "no such font on this machine";
    GTEST_FLAG_SET(death_test_style, "threadsafe");
    const auto drawLetter = [&] {
        setenv("VANTREL_FONT", latin, 1);
        _exit(Font::shared().glyph(U'Q', 40).cover.empty());
    };
    EXPECT_EXIT(drawLetter(), testing::ExitedWithCode(0), "");
}
}
