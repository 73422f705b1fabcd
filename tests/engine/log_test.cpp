#include "engine/log.h"

#include <gtest/gtest.h>

TEST(Log, ForeignWordsNeitherCommandTheTerminalNorForgeALine)
{
    const std::pair<std::string_view, std::string_view> texts[] = {
        {"계단 \tчто é", "계단 \tчто é"},
        {"\x1b[2J\r\a\x7f", "?[2J???"},
        {"\xc2\x9bJ \x9bJ", "??J ?J"},
        {"gone\nerror: forged", "gone\n    error: forged"}};
    for (const auto& [text, shown] : texts) {
        testing::internal::CaptureStderr();
        logError(text);
        EXPECT_EQ(testing::internal::GetCapturedStderr(), "error: " + std::string(shown) + '\n');
    }
    forgetLoggedErrors();
}
