#include "engine/log.h"

#include <gtest/gtest.h>

#include <cstdlib>

namespace {
// The engine logs an exception and goes on, so a test would pass over it. One that expects an error says so
// with `forgetLoggedErrors`.
class FailOnLoggedErrors : public testing::EmptyTestEventListener
{
    void OnTestStart(const testing::TestInfo&) override { forgetLoggedErrors(); }
    void OnTestEnd(const testing::TestInfo&) override
    {
        EXPECT_EQ(loggedErrors(), 0) << "errors were logged";
    }
};
}

int main(int count, char** arguments)
{
    testing::InitGoogleTest(&count, arguments);
    setenv("LC_ALL", "C", 1); // whatever the machine's language is
    setQuiet(true);
    testing::UnitTest::GetInstance()->listeners().Append(new FailOnLoggedErrors);
    return RUN_ALL_TESTS();
}
