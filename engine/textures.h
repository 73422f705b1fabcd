#pragma once
#include "engine/output.h"

#include <cstdint>
#include <functional>
#include <vector>

// Which of the textures of one thing is meant.
struct TextureShape
{
    int width = 0, height = 0; // in screen pixels
    struct Kind                // what no scaling turns into another
    {
        int looks = 0;                       // mirrored, grey and so on
        int panelWidth = 0, panelHeight = 0; // a panel's borders keep their size
        friend bool operator==(const Kind&, const Kind&) = default;
    } kind;
    friend bool operator==(const TextureShape&, const TextureShape&) = default;
};

struct Texture
{
    TextureShape shape;
    std::unique_ptr<Bitmap> bitmap; // none yet: somebody wished for it
    int width = 0, height = 0;
    int wishes = 0;          // frames in a row that asked for it
    bool wasDropped = false; // and if it is made again, it was missed at once
    std::int64_t lastUse = 0;
};

// Textures in exactly the size that is seen, since those are copied pixel by pixel: fast without a GPU and
// sharp with one. What grows or shrinks at the moment is drawn from a texture of another size, and gets its
// own when its size has settled.
class Textures
{
public:
    using Shelf = std::vector<Texture>; // of one picture or text

    explicit Textures(Output& output) : output(output) {}
    Textures(const Textures&) = delete;

    // A texture of the size `detailed` shows all there is; a smaller one stands in only for a little more.
    const Texture& find(Shelf& shelf, TextureShape wanted, TextureShape detailed,
                        const std::function<FoldedImage()>& make);
    bool isStandingIn() const { return lastStandIn == frame; } // in this frame, one of another size
    bool keep(Shelf& shelf); // it will be used soon; false when there is nothing to keep
    // Drops what wasn't used for so many frames. Large ones go at once: the next of their size takes their
    // memory, which is faster than fresh memory. One that was then missed is a frame of a loop, and stays.
    void drop(Shelf& shelf, std::int64_t frames);
    void nextFrame() { ++frame; }
    std::int64_t frames() const { return frame; }
    std::size_t bytes() const { return used; }

private:
    void fill(Texture& texture, FoldedImage image);

    Output& output;
    std::int64_t frame = 0, lastStandIn = -1;
    std::size_t used = 0;
};
