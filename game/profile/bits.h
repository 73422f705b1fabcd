#pragma once

// Flags packed into a number; bit 0 is the lowest.
template <class N> constexpr bool testBit(N bits, int bit) { return bits >> bit & 1; }

template <class N> constexpr N withBit(N bits, int bit, bool isOn)
{
    const N mask = static_cast<N>(N{1} << bit);
    return static_cast<N>(isOn ? bits | mask : bits & ~mask);
}
