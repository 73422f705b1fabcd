#pragma once
#include "game/platform/server_link.h"

#include <memory>
#include <vector>

// A server that answers when and what a test wants.
class FakeLink : public ServerLink
{
public:
    struct Answer
    {
        bool isThere = false;
        std::optional<std::string> body;
    };
    std::vector<std::shared_ptr<Answer>> asked;

    std::unique_ptr<Transfer> post(std::string_view, const std::string&) override
    {
        struct Waiting : Transfer
        {
            std::shared_ptr<Answer> answer;
            bool hasEnded() const override { return answer->isThere; }
            std::optional<std::string> body() const override { return answer->body; }
        };
        auto transfer = std::make_unique<Waiting>();
        transfer->answer = asked.emplace_back(std::make_shared<Answer>());
        return transfer;
    }
    void answer(std::size_t request, std::optional<std::string> body)
    {
        asked[request]->body = std::move(body);
        asked[request]->isThere = true;
    }
};
