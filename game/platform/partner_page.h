#pragma once
#include <string>
#include <string_view>

// Opens a partner's page, whose address is a setting, in the browser. Without one a message says so.
void openPartnerPage(std::string_view settingName, const std::string& path = {});
