using System.Text;
using System.Text.Json;

namespace Morvesk;

/// <summary>
/// Reads and writes records as JSON. The keys are the names of the public fields, including their
/// case; enumerations are numbers. A field with <see cref="System.Text.Json.Serialization.JsonIgnoreAttribute"/> is left out.
/// </summary>
/// <remarks>
/// An absent key leaves its field unchanged, an unknown key is ignored, and null resets the field to its initial value. Any error
/// in the text throws a <see cref="JsonException"/> that names the place.
/// </remarks>
public static class Json
{
    /// <summary>Longer texts are refused: no genuine one is nearly as long.</summary>
    public const int MaxBytes = 64 * 1024 * 1024;

    public static T Read<T>(string text) where T : class, new() => Read<T>(Encoding.UTF8.GetBytes(text));

    public static T Read<T>(ReadOnlySpan<byte> utf8) where T : class, new()
    {
        var record = new T();
        JsonReader.ReadInto(record, utf8, isAtomic: false);
        return record;
    }

    /// <summary>
    /// Merges a text into an object. Values and lists are replaced, nested records are merged in turn. If the text is
    /// faulty anywhere, the object stays as it was.
    /// </summary>
    public static void ReadInto(object target, string text) => ReadInto(target, Encoding.UTF8.GetBytes(text));

    public static void ReadInto(object target, ReadOnlySpan<byte> utf8) => JsonReader.ReadInto(target, utf8, isAtomic: true);

    /// <summary>Also accepts dictionaries with string keys, for objects without a record type.</summary>
    public static string Write(object value, bool indented = false) => Encoding.UTF8.GetString(WriteUtf8(value, indented));

    public static byte[] WriteUtf8(object value, bool indented = false) => JsonWriter.ToUtf8(value, indented);
}
