#pragma once
#include <set>
#include <string>

// What is wrong with the labels and buttons that lie in front at this moment, a sentence each.
std::set<std::string> layoutComplaints();
