/*
 * Writes collections as a stream of records and reads them back under strict checks. The writer
 * gives each queued object an id, and finish() works through the queue until nothing adds to it.
 * The reader goes the other way: follow() leaves a callback under an id, and run() calls it when
 * the object with that id comes by. The root has to be queued before anything else, because the
 * header already names it as object 1. A mismatch while reading throws out of run().
 */
#include "game/profile/save_format.h"

#include <algorithm>
#include <cstring>

namespace save_format {

// --- writing
// --------------------------------------------------------------------------------------------------------

Writer::Writer()
{
    record(Record::Header);
    for (const std::int32_t value : {1, -1, 1, 0}) // the first object is the root, no headers, version 1.0
        int32(value);
}

std::string Writer::finish()
{
    // Writing an object may queue more, which grows the vector during the loop. Hence the index
    // instead of an iterator, and the move into a local: a function left in the vector could be
    // relocated while it runs.
    for (std::size_t i = 0; i < waiting.size(); ++i) {
        const std::function<void()> write = std::move(waiting[i]);
        write();
    }
    record(Record::End);
    bytes.resize(std::max<std::size_t>(bytes.size(), 256));
    return toBase64(bytes);
}

void Writer::text(std::string_view value)
{
    std::size_t length = value.size();
    // Seven bits a byte, lowest first, with the top bit set while more follow. A length of 300
    // gives 172 (44 + 128) and then 2.
    for (; length > 127; length >>= 7) byte(static_cast<std::uint8_t>(length | 128));
    byte(static_cast<std::uint8_t>(length));
    bytes.append(value);
}

void Writer::textValue(std::string_view value)
{
    record(Record::Text);
    int32(newId());
    text(value);
}

void Writer::reference(std::int32_t id)
{
    record(Record::Reference);
    int32(id);
}

// The library of the program's own classes is named once, before the first that belongs to it.
void Writer::needLibrary(const Type& type)
{
    // Ids start at 1, so 0 can stand for a library not yet named. This writes a whole record, so
    // it has to be called before the record of an object begins.
    if (type.kind != Kind::ProgramClass || library != 0) return;
    library = newId();
    record(Record::Library);
    int32(library);
    text("Assembly-CSharp");
}

void Writer::typeDetails(const Type& type)
{
    if (type.kind == Kind::Number || type.kind == Kind::NumberArray) byte(type.code);
    if (type.kind == Kind::SystemClass || type.kind == Kind::ProgramClass) text(type.className);
    if (type.kind == Kind::ProgramClass) int32(library);
}

void Writer::object(std::int32_t id, const std::string& className, std::initializer_list<Member> members,
                    Kind kind)
{
    // Classes are told apart by the address of their name, not its letters. A name must be one
    // long-lived string per class, as className() returns; the separate string for empty
    // dictionaries counts as another class.
    const auto known = std::find_if(classes.begin(), classes.end(),
                                    [&](const auto& entry) { return entry.first == &className; });
    if (known != classes.end()) {
        record(Record::KnownClass);
        int32(id);
        int32(known->second);
        return;
    }
    classes.emplace_back(&className, id);

    needLibrary({kind});
    for (const Member& member : members) needLibrary(member.type);
    record(kind == Kind::ProgramClass ? Record::ProgramClass : Record::SystemClass);
    int32(id);
    text(className);
    int32(static_cast<std::int32_t>(members.size()));
    // All names, then all kinds, then all details, as readClass() expects them. The caller writes
    // the values next, in the order of `members`.
    for (const Member& member : members) text(member.name);
    for (const Member& member : members) byte(static_cast<std::uint8_t>(member.type.kind));
    for (const Member& member : members) typeDetails(member.type);
    if (kind == Kind::ProgramClass) int32(library);
}

void Writer::arrayOf(std::int32_t id, std::size_t length, const Type& type)
{
    needLibrary(type);
    record(type.kind == Kind::Number ? Record::NumberArray
           : type.kind == Kind::Text ? Record::TextArray
                                     : Record::Array);
    int32(id);
    if (type.kind == Kind::Number || type.kind == Kind::Text) {
        int32(static_cast<std::int32_t>(length));
        if (type.kind == Kind::Number) byte(type.code);
        return;
    }
    byte(0); // one row
    int32(1);
    int32(static_cast<std::int32_t>(length));
    byte(static_cast<std::uint8_t>(type.kind));
    typeDetails(type);
}

std::int32_t Writer::shared(const std::string& className)
{
    for (const auto& [name, id] : sharedObjects)
        if (name == &className) return id;
    // The callback keeps a reference to the name, so that string must live until finish() has run.
    const std::int32_t id = later([this, &className](std::int32_t own) { object(own, className, {}); });
    sharedObjects.emplace_back(&className, id);
    return id;
}

// --- reading
// --------------------------------------------------------------------------------------------------------

std::uint8_t Reader::byte()
{
    expect(at < stream.size(), "the stream ends too early");
    return static_cast<std::uint8_t>(stream[at++]);
}

std::int32_t Reader::int32()
{
    std::int32_t value = 0;
    expect(stream.size() - at >= sizeof value, "the stream ends too early");
    std::memcpy(&value, stream.data() + at, sizeof value);
    at += sizeof value;
    return value;
}

std::string_view Reader::text()
{
    std::size_t length = 0;
    for (int shift = 0;; shift += 7) {
        // Five groups at most, with shifts from 0 to 28. The bytes 172 and 2 give 44 + (2 << 7) =
        // 300.
        expect(shift < 35, "a text has no length");
        const std::uint8_t group = byte();
        length |= static_cast<std::size_t>(group & 127) << shift;
        if (group < 128) break;
    }
    expect(length <= stream.size() - at, "a text is longer than the stream");
    const std::string_view value = stream.substr(at, length);
    at += length;
    return value;
}

void Reader::readAgain(std::size_t bytes)
{
    // The allowance starts at 16 times the stream's length, so 256 bytes allow 4096 to be read
    // again. Without it a short stream could point at one large object over and over.
    expect(bytes <= mayReadAgain, "references make the stream far larger than it is");
    mayReadAgain -= bytes;
}

void Reader::run(std::function<void()> root)
{
    expect(record() == Record::Header, "the stream has no header");
    awaited[int32()].push_back(std::move(root));
    const std::int32_t headers = int32(), major = int32(), minor = int32();
    expect(headers == -1 && major == 1 && minor == 0, "the stream has an unknown version");

    for (;;) {
        const std::size_t start = at;
        const Record type = record();
        if (type == Record::End) break;
        const std::int32_t id = int32();
        if (type == Record::Library) {
            text();
            continue;
        }
        const auto readers = awaited.extract(id);
        // The position is noted before any callback runs, so a reference back to this id from
        // inside is found by follow() at once. An id that nobody waits for, or that comes a second
        // time, is refused.
        expect(!readers.empty() && objects.emplace(id, start).second, "an object belongs to nobody");
        for (std::size_t i = 0; i < readers.mapped().size(); ++i) {
            // Each callback reads the record from its first byte, and the last one leaves `at`
            // behind it for the next turn. Only the first reading is free.
            at = start;
            readers.mapped()[i]();
            if (i > 0) readAgain(at - start);
        }
    }
    expect(awaited.empty(), "an object is missing");
}

std::int32_t Reader::reference()
{
    const Record type = record();
    expect(type == Record::Reference || type == Record::Null, "a reference is missing");
    return type == Record::Null ? 0 : int32();
}

// Calls `read` at once for an object already passed, and otherwise leaves it for run(). What
// `read` captures must live until run() returns, and the value may still be missing after this
// call.
void Reader::follow(std::int32_t reference, std::function<void()> read)
{
    if (reference == 0) return;
    const auto known = objects.find(reference);
    if (known == objects.end()) {
        awaited[reference].push_back(std::move(read));
        return;
    }
    const std::size_t back = at;
    at = known->second;
    read();
    readAgain(at - known->second);
    at = back;
}

std::string_view Reader::textValue()
{
    const Record type = record();
    if (type == Record::Null) return {};
    const std::int32_t id = int32();
    if (type == Record::Text) return texts[id] = text();
    const auto known = texts.find(id);
    // Unlike an object, a text must have been met before it is referred to; nothing waits for a
    // later one.
    expect(type == Record::Reference && known != texts.end(), "a text is missing");
    readAgain(known->second.size());
    return known->second;
}

std::size_t Reader::nulls(std::size_t most)
{
    const Record type = record();
    const std::int32_t count = type == Record::Null         ? 1
                               : type == Record::ShortNulls ? byte()
                               : type == Record::Nulls      ? int32()
                                                            : 0;
    // A count of 0 would keep the caller's loop from moving on, and one above `most` would carry
    // it past the array. With room for 8 items and 5 used, one run of 3 may end it.
    expect(count > 0 && static_cast<std::size_t>(count) <= most, "a list has more than its items");
    return static_cast<std::size_t>(count);
}

Type Reader::typeDetails(Kind kind)
{
    Type type{kind};
    if (kind == Kind::Number || kind == Kind::NumberArray) type.code = byte();
    if (kind == Kind::SystemClass || kind == Kind::ProgramClass) type.className = text();
    if (kind == Kind::ProgramClass) int32();
    return type;
}

const Reader::Class& Reader::readClass(Record record, std::int32_t id)
{
    if (record == Record::KnownClass) {
        const auto known = classes.find(int32());
        expect(known != classes.end(), "a class is missing");
        return known->second;
    }
    expect(record == Record::SystemClass || record == Record::ProgramClass, "an object is missing");
    text();
    Class described;
    const std::int32_t size = int32();
    // The members go into a fixed array of ten, so the size is checked before anything is stored.
    expect(size >= 0 && size <= std::ssize(described.members), "a class has too many members");
    described.size = static_cast<std::size_t>(size);
    const std::span members(described.members, described.size);
    for (Member& member : members) member.name = text();
    for (Member& member : members) member.type.kind = static_cast<Kind>(byte());
    for (Member& member : members) member.type = typeDetails(member.type.kind);
    if (record == Record::ProgramClass) int32();
    return classes[id] = described;
}

// By structure, not by the classes' names: those of the keyboard's codes differ from one build of the game to
// another.
static bool fits(const Type& expected, const Type& found)
{
    // An empty dictionary declares its pairs as a plain object, so this one difference is allowed.
    if (expected.kind == Kind::SystemClass && found.kind == Kind::Object) return true;
    const bool numbers = expected.kind == Kind::Number || expected.kind == Kind::NumberArray;
    return expected.kind == found.kind && (!numbers || expected.code == found.code);
}

void Reader::object(std::initializer_list<Member> members)
{
    Record type = record();
    // A library record may stand right before an object nested in an array, where run() doesn't
    // get to skip it.
    while (type == Record::Library) {
        int32();
        text();
        type = record();
    }
    const std::int32_t id = int32();
    const Class& found = readClass(type, id);
    expect(std::equal(members.begin(), members.end(), found.members, found.members + found.size,
                      [](const Member& expected, const Member& member) {
                          return expected.name == member.name && fits(expected.type, member.type);
                      }),
           "an object is of another class");
}

std::size_t Reader::arrayOf(const Type& type)
{
    const Record found = record();
    int32();
    Type itemType = type;
    std::int32_t length = 0;
    if (type.kind == Kind::Number || type.kind == Kind::Text) {
        expect(found == (type.kind == Kind::Number ? Record::NumberArray : Record::TextArray),
               "an array is missing");
        length = int32();
        if (type.kind == Kind::Number) itemType.code = byte();
    } else {
        // The checks run left to right and also move past what they check: a shape of 0, then a
        // rank of 1.
        expect(found == Record::Array && byte() == 0 && int32() == 1, "an array is missing");
        length = int32();
        itemType = typeDetails(static_cast<Kind>(byte()));
    }
    expect(length >= 0 && fits(type, itemType), "an array holds something else");
    return static_cast<std::size_t>(length);
}

} // namespace save_format
