#include "game/kit/named_screens.h"
#include "tests/support/screen_check.h"

#include <gtest/gtest.h>
#include <set>

// One feature's screens: --gtest_filter='*/shops_*'
namespace {
class EveryScreen : public testing::TestWithParam<std::size_t>
{};

TEST_P(EveryScreen, IsFitToBeSeen)
{
    const TemplateRow& row = *namedScreens()[GetParam()].row;
    for (const std::string language : {"ko", "en"})
        for (const std::string& complaint : checkScreen(row, language))
            ADD_FAILURE() << row.name << '-' << language << ": " << complaint;
}

std::string nameOfScreenTest(const testing::TestParamInfo<std::size_t>& test)
{
    const NamedScreen screen = namedScreens()[test.param];
    std::string name = std::string(screen.feature) + "_" + std::string(screen.row->name);
    std::ranges::replace_if(
        name, [](unsigned char letter) { return !std::isalnum(letter); }, '_');
    return name;
}

INSTANTIATE_TEST_SUITE_P(, EveryScreen, testing::Range(std::size_t{0}, namedScreens().size()),
                         nameOfScreenTest);

TEST(ScreenRows, NoNameOrPathIsGivenTwice)
{
    std::set<std::string_view> names{"list"}, paths;
    for (const Feature* feature : features())
        for (const TemplateRow& row : feature->templates) {
            EXPECT_TRUE(row.name.empty() || names.insert(row.name).second) << row.name;
            EXPECT_TRUE(row.path.empty() || !row.open || paths.insert(row.path).second) << row.path;
        }
}
}
