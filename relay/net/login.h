// Which servers to reach, and as whom.
#pragma once

#include <functional>
#include <string>
#include <vector>

namespace relay {

struct Login
{
    std::string address; // one or more servers, with commas between them: "tls://a.example:4222,b.example"
    std::string user;
    std::string password;
    std::string credentialsFile; // in place of user and password
    std::string authorityFile;   // trusted beside the machine's authorities
};

struct Servers
{
    std::vector<std::string> urls;
    bool needTls = false; // one asks for it, or lies beyond this machine
};

// Throws what is wrong with the address, without repeating it: it might hold a password.
Servers serversOf(const std::string& address);

}
