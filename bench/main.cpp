/*
 * Exits with 2 on an unknown argument, else with 1 when a limit was exceeded.
 */
#include "bench/measure.h"
#include "engine/log.h"

int main(int count, char** arguments)
{
    benchmark::Initialize(&count, arguments);
    if (benchmark::ReportUnrecognizedArguments(count, arguments)) return 2;
    setQuiet(true);
    benchmark::RunSpecifiedBenchmarks();
    return printSummary() ? 0 : 1;
}
