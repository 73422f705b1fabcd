#pragma once
#include <cstdint>
#include <functional>
#include <initializer_list>
#include <map>
#include <memory_resource>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <tuple>
#include <type_traits>
#include <unordered_map>
#include <vector>

#include "game/core/named_enum.h"
#include "game/profile/base64.h"

// The form in which saves have always been stored: standard Base64 of an [MS-NRBF] stream, filled up with
// zeros to at least 256 bytes. One template pair writes and reads the few shapes that a save holds:
// dictionaries and lists of numbers, flags, texts and enumerations, and dictionaries of those. What a stream
// says about its types is only compared with what the caller expects; it never decides what is made.
template <class T> std::string encodeCollection(const T& collection);

// False, and `into` unchanged, when the text doesn't hold such a collection.
template <class T> bool decodeCollection(std::string_view text, T& into);

// The class that an enumeration is nested in, as saves name it.
template <class E> inline constexpr std::string_view savedOwner = "GameData";

// A dictionary may hold records of numbers, flags and enumerations. One tells how saves name it and its
// members:
//
//     static constexpr std::string_view savedClass = "Popup+info", savedNames[] = {"_count", "_isClear"};
//     static auto savedMembers(auto& self) { return std::tie(self.count, self.isClear); }
template <class T>
concept SavedRecord = requires
{
    T::savedClass;
};

namespace save_format {

enum class Record : std::uint8_t {
    Header = 0,
    KnownClass = 1,
    SystemClass = 4,
    ProgramClass = 5,
    Text = 6,
    Array = 7,
    Reference = 9,
    Null = 10,
    End = 11,
    Library = 12,
    ShortNulls = 13,
    Nulls = 14,
    NumberArray = 15,
    TextArray = 17,
};

enum class Kind : std::uint8_t {
    Number = 0,
    Text = 1,
    Object = 2,
    SystemClass = 3,
    ProgramClass = 4,
    TextArray = 6,
    NumberArray = 7,
};

// How the type of a member or an element is written down: its kind, then a number's code or a class's name.
struct Type
{
    Kind kind = Kind::Object;
    std::uint8_t code = 0;
    std::string_view className = {};
};

struct Member
{
    std::string_view name;
    Type type;
};

// --- names
// ----------------------------------------------------------------------------------------------------------

inline constexpr std::string_view systemLibrary =
    ", mscorlib, Version=2.0.0.0, Culture=neutral, PublicKeyToken=b77a5c561934e089";
inline constexpr std::string_view programLibrary =
    ", Assembly-CSharp, Version=0.0.0.0, Culture=neutral, PublicKeyToken=null";

template <class T> inline constexpr bool isDictionary = false;
template <class K, class V> inline constexpr bool isDictionary<std::map<K, V>> = true;
template <class T> inline constexpr bool isList = false;
template <class T> inline constexpr bool isList<std::vector<T>> = true;
template <class T> inline constexpr bool isText = std::is_same_v<T, std::string>;
template <class T> inline constexpr bool isNumber = std::is_arithmetic_v<T>;
template <class T> inline constexpr bool isOfProgram = std::is_enum_v<T> || SavedRecord<T>;

template <class T>
inline constexpr std::uint8_t numberCode = std::is_same_v<T, bool>           ? 1
                                           : std::is_same_v<T, std::uint8_t> ? 2
                                                                             : 8;

template <class T> std::string makeClassName();

template <class T> const std::string& className()
{
    static const std::string name = makeClassName<T>();
    return name;
}

template <class T> std::string qualifiedName()
{
    return "[" + className<T>() + std::string(isOfProgram<T> ? programLibrary : systemLibrary) + "]";
}

template <class K, class V> const std::string& pairClassName()
{
    static const std::string name =
        "System.Collections.Generic.KeyValuePair`2[" + qualifiedName<K>() + "," + qualifiedName<V>() + "]";
    return name;
}

template <class K> const std::string& comparerClassName()
{
    static const std::string name =
        std::string(std::is_enum_v<K> ? "System.Collections.Generic.EqualityComparer`1+DefaultComparer"
                                      : "System.Collections.Generic.GenericEqualityComparer`1") +
        "[" + qualifiedName<K>() + "]";
    return name;
}

template <class T> std::string makeClassName()
{
    if constexpr (isText<T>)
        return "System.String";
    else if constexpr (std::is_enum_v<T>)
        return std::string(savedOwner<T>) + "+" + std::string(enumText(T{}).name);
    else if constexpr (SavedRecord<T>)
        return std::string(T::savedClass);
    else if constexpr (isDictionary<T>)
        return "System.Collections.Generic.Dictionary`2[" + qualifiedName<typename T::key_type>() + "," +
               qualifiedName<typename T::mapped_type>() + "]";
    else if constexpr (isList<T>)
        return "System.Collections.Generic.List`1[" + qualifiedName<typename T::value_type>() + "]";
    else
        return numberCode<T> == 1 ? "System.Boolean" : numberCode<T> == 2 ? "System.Byte" : "System.Int32";
}

template <class T> Type typeOf()
{
    if constexpr (isNumber<T>)
        return {Kind::Number, numberCode<T>};
    else if constexpr (isText<T>)
        return {Kind::Text};
    else
        return {isOfProgram<T> ? Kind::ProgramClass : Kind::SystemClass, 0, className<T>()};
}

// --- writing
// --------------------------------------------------------------------------------------------------------

class Writer
{
public:
    Writer();

    // Objects are written one after the other: what an object refers to waits until it is done.
    template <class Write> std::int32_t later(Write write)
    {
        const std::int32_t id = newId();
        waiting.emplace_back([write, id] { write(id); });
        return id;
    }
    std::string finish();

    void reserve(std::size_t more) { bytes.reserve(bytes.size() + more); }
    std::int32_t newId() { return ++lastId; }
    void byte(std::uint8_t value) { bytes.push_back(static_cast<char>(value)); }
    void int32(std::int32_t value) { bytes.append(reinterpret_cast<const char*>(&value), sizeof value); }
    void textValue(std::string_view value);
    void reference(std::int32_t id);
    void null() { record(Record::Null); }

    // An object up to its values; only the first of a class describes it, the others name the first.
    void object(std::int32_t id, const std::string& className, std::initializer_list<Member> members,
                Kind kind = Kind::SystemClass);
    void arrayOf(std::int32_t id, std::size_t length, const Type& type);

    // An object without content that everybody shares.
    std::int32_t shared(const std::string& className);

private:
    void record(Record type) { byte(static_cast<std::uint8_t>(type)); }
    void text(std::string_view value);
    void needLibrary(const Type& type);
    void typeDetails(const Type& type);

    std::string bytes;
    std::int32_t lastId = 0;
    std::int32_t library = 0;
    std::vector<std::pair<const std::string*, std::int32_t>> classes;
    std::vector<std::pair<const std::string*, std::int32_t>> sharedObjects;
    std::vector<std::function<void()>> waiting;
};

template <class K, class V> void writeObject(Writer& out, std::int32_t id, const std::map<K, V>& dictionary);
template <class T> void writeObject(Writer& out, std::int32_t id, const std::vector<T>& list);
template <SavedRecord T> void writeObject(Writer& out, std::int32_t id, const T& record);

template <class T> void writeValue(Writer& out, const T& value)
{
    if constexpr (isText<T>)
        out.textValue(value);
    else if constexpr (std::is_enum_v<T>) {
        out.object(out.newId(), className<T>(), {{"value__", {Kind::Number, 8}}}, Kind::ProgramClass);
        out.int32(number(value));
    } else if constexpr (isNumber<T>) {
        if constexpr (sizeof value == 1)
            out.byte(value);
        else
            out.int32(value);
    } else
        out.reference(out.later([&out, &value](std::int32_t id) { writeObject(out, id, value); }));
}

template <class K, class V> void writeObject(Writer& out, std::int32_t id, const std::map<K, V>& dictionary)
{
    // An empty dictionary describes its last member in another way, so the two don't share a description.
    static const std::string emptyName = className<std::map<K, V>>();
    static const std::string pairs = pairClassName<K, V>() + "[]";
    const Type pairsType = dictionary.empty() ? Type{Kind::Object} : Type{Kind::SystemClass, 0, pairs};
    out.object(id, dictionary.empty() ? emptyName : className<std::map<K, V>>(),
               {{"Version", {Kind::Number, 8}},
                {"Comparer", {Kind::SystemClass, 0, comparerClassName<K>()}},
                {"HashSize", {Kind::Number, 8}},
                {"KeyValuePairs", pairsType}});
    const auto size = static_cast<std::int32_t>(dictionary.size());
    out.int32(size);
    out.reference(out.shared(comparerClassName<K>()));
    out.int32(size);
    if (dictionary.empty()) return out.null();

    out.reference(out.later([&out, &dictionary](std::int32_t pairsId) {
        out.arrayOf(pairsId, dictionary.size(), {Kind::SystemClass, 0, pairClassName<K, V>()});
        std::size_t size = dictionary.size() * 32;
        if constexpr (isText<V>)
            for (const auto& [key, value] : dictionary) size += value.size();
        out.reserve(size);
        for (const auto& [key, value] : dictionary) {
            out.object(out.newId(), pairClassName<K, V>(), {{"key", typeOf<K>()}, {"value", typeOf<V>()}});
            writeValue(out, key);
            writeValue(out, value);
        }
    }));
}

template <class T> void writeObject(Writer& out, std::int32_t id, const std::vector<T>& list)
{
    static const std::string items = className<T>() + "[]";
    const Type itemsType = isText<T>     ? Type{Kind::TextArray}
                           : isNumber<T> ? Type{Kind::NumberArray, numberCode<T>}
                                         : Type{Kind::ProgramClass, 0, items};
    out.object(id, className<std::vector<T>>(),
               {{"_items", itemsType}, {"_size", {Kind::Number, 8}}, {"_version", {Kind::Number, 8}}});
    const auto size = static_cast<std::int32_t>(list.size());
    out.reference(out.later([&out, &list](std::int32_t itemsId) {
        out.arrayOf(itemsId, list.size(), typeOf<T>());
        for (const T& item : list) writeValue(out, item);
    }));
    out.int32(size);
    out.int32(size);
}

template <SavedRecord T> void writeObject(Writer& out, std::int32_t id, const T& record)
{
    const auto write = [&]<class... M>(const M&... members) {
        const std::string_view* name = T::savedNames;
        out.object(id, className<T>(), {Member{*name++, typeOf<M>()}...}, Kind::ProgramClass);
        (writeValue(out, members), ...);
    };
    std::apply(write, T::savedMembers(record));
}

// --- reading
// --------------------------------------------------------------------------------------------------------

struct Malformed : std::runtime_error
{
    using std::runtime_error::runtime_error;
};

inline void expect(bool condition, const char* fault)
{
    if (!condition) throw Malformed(fault);
}

// Throws `Malformed` at the first thing that isn't as expected. Nothing is reserved on the word of the
// stream: every element is paid for with bytes, and what is read again through references has a limit of its
// own.
class Reader
{
public:
    explicit Reader(std::string_view stream) : stream(stream), mayReadAgain(16 * stream.size()) {}

    // Goes through the stream; `root` reads the object that it is about.
    void run(std::function<void()> root);

    std::uint8_t byte();
    std::int32_t int32();
    std::string_view textValue();
    void object(std::initializer_list<Member> members);
    std::size_t arrayOf(const Type& type);
    std::size_t nulls(std::size_t most);

    // A value that is an object of its own: `read` is called where it lies, which may be further on.
    std::int32_t reference();
    void follow(std::int32_t reference, std::function<void()> read);

private:
    struct Class
    {
        std::size_t size = 0;
        Member members[10];
    };

    Record record() { return static_cast<Record>(byte()); }
    std::string_view text();
    Type typeDetails(Kind kind);
    const Class& readClass(Record record, std::int32_t id);
    void readAgain(std::size_t bytes);

    std::string_view stream;
    std::size_t at = 0;
    std::size_t mayReadAgain;
    std::pmr::monotonic_buffer_resource memory; // for the tables, which go all at once
    std::pmr::unordered_map<std::int32_t, Class> classes{&memory};
    std::pmr::unordered_map<std::int32_t, std::string_view> texts{&memory};
    std::pmr::unordered_map<std::int32_t, std::size_t> objects{&memory};
    std::pmr::unordered_map<std::int32_t, std::pmr::vector<std::function<void()>>> awaited{&memory};
};

template <class K, class V> void readObject(Reader& in, std::map<K, V>& dictionary);
template <class T> void readObject(Reader& in, std::vector<T>& list);
template <SavedRecord T> void readObject(Reader& in, T& record);

template <class T> void readValue(Reader& in, T& value)
{
    if constexpr (isText<T>)
        value = in.textValue();
    else if constexpr (std::is_enum_v<T>) {
        in.object({{"value__", {Kind::Number, 8}}});
        value = static_cast<T>(in.int32());
    } else if constexpr (std::is_same_v<T, bool>) {
        const std::uint8_t flag = in.byte();
        expect(flag <= 1, "a flag is neither on nor off");
        value = flag == 1;
    } else if constexpr (isNumber<T>)
        value = sizeof value == 1 ? static_cast<T>(in.byte()) : static_cast<T>(in.int32());
    else
        in.follow(in.reference(), [&in, &value] { readObject(in, value); });
}

template <class K, class V> void readObject(Reader& in, std::map<K, V>& dictionary)
{
    in.object({{"Version", {Kind::Number, 8}},
               {"Comparer", {Kind::SystemClass}},
               {"HashSize", {Kind::Number, 8}},
               {"KeyValuePairs", {Kind::SystemClass}}});
    in.int32();
    in.follow(in.reference(), [&in] { in.object({}); });
    in.int32();
    in.follow(in.reference(), [&in, &dictionary] {
        for (std::size_t left = in.arrayOf({Kind::SystemClass}); left > 0; --left) {
            in.object({{"key", typeOf<K>()}, {"value", typeOf<V>()}});
            K key{};
            readValue(in, key);
            const std::size_t size = dictionary.size();
            const auto pair = dictionary.emplace_hint(dictionary.end(), std::move(key), V{});
            expect(dictionary.size() > size, "a key comes twice");
            readValue(in, pair->second);
        }
    });
}

template <class T> void readObject(Reader& in, std::vector<T>& list)
{
    const Kind items = isText<T> ? Kind::TextArray : isNumber<T> ? Kind::NumberArray : Kind::ProgramClass;
    in.object(
        {{"_items", {items, numberCode<T>}}, {"_size", {Kind::Number, 8}}, {"_version", {Kind::Number, 8}}});
    const std::int32_t reference = in.reference();
    const std::int32_t size = in.int32();
    in.int32();
    expect(size >= 0 && (size == 0 || reference != 0), "a list without items has a size");
    in.follow(reference, [&in, &list, size] {
        // The array is as long as the list had room for; what follows the list's items is empty.
        const std::size_t length = in.arrayOf(typeOf<T>());
        const auto used = static_cast<std::size_t>(size);
        expect(used <= length, "a list is longer than its items");
        for (std::size_t i = 0; i < length;) {
            if (isText<T> && i >= used) {
                i += in.nulls(length - i);
                continue;
            }
            T item{};
            readValue(in, item);
            if (i++ < used) list.push_back(std::move(item));
        }
    });
}

template <SavedRecord T> void readObject(Reader& in, T& record)
{
    const auto read = [&]<class... M>(M&... members) {
        const std::string_view* name = T::savedNames;
        in.object({Member{*name++, typeOf<M>()}...});
        (readValue(in, members), ...);
    };
    std::apply(read, T::savedMembers(record));
}

} // namespace save_format

template <class T> std::string encodeCollection(const T& collection)
{
    save_format::Writer out;
    out.later([&](std::int32_t id) { save_format::writeObject(out, id, collection); });
    return out.finish();
}

template <class T> bool decodeCollection(std::string_view text, T& into)
{
    const std::optional<std::string> stream = fromBase64(text);
    if (!stream) return false;
    try {
        T collection;
        save_format::Reader in(*stream);
        in.run([&] { save_format::readObject(in, collection); });
        into = std::move(collection);
        return true;
    } catch (const save_format::Malformed&) {
        return false;
    }
}
