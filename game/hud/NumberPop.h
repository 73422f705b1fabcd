#pragma once
#include "engine/object.h"

#include <string>

// Makes the label of its object jump whenever its text changes; a round hundred jumps higher.
class NumberPop : public Component
{
public:
    void shown() override;
    void frame() override;

private:
    std::string last;
};
