using System.Buffers;
using System.Collections;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Morvesk;

/// <summary>Writes records as JSON.</summary>
static class JsonWriter
{
    // This JSON never ends up in a web page, so non-ASCII characters need no escaping.
    static readonly JavaScriptEncoder encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping;

    public static byte[] ToUtf8(object value, bool indented)
    {
        var buffer = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(buffer, new JsonWriterOptions { Indented = indented, Encoder = encoder, MaxDepth = 64 }))
            Write(json, value);
        return buffer.WrittenSpan.ToArray();
    }

    static void Write(Utf8JsonWriter json, object? value)
    {
        switch (value)
        {
            case null: json.WriteNullValue(); break;
            case string text: json.WriteStringValue(text); break;
            case bool flag: json.WriteBooleanValue(flag); break;
            case float number: json.WriteNumberValue(number); break;
            case double number: json.WriteNumberValue(number); break;
            case ulong number: json.WriteNumberValue(number); break;
            case IConvertible number: json.WriteNumberValue(number.ToInt64(null)); break; // all other numbers, and enums
            case IReadOnlyDictionary<string, object?> map: WriteMap(json, map); break;
            case IEnumerable list: WriteList(json, list); break;
            default: WriteRecord(json, value); break;
        }
    }

    static void WriteRecord(Utf8JsonWriter json, object record)
    {
        json.WriteStartObject();
        foreach (var field in JsonShape.Of(record.GetType()).Fields)
        {
            json.WritePropertyName(field.Key);
            Write(json, field.Info.GetValue(record));
        }
        json.WriteEndObject();
    }

    static void WriteMap(Utf8JsonWriter json, IReadOnlyDictionary<string, object?> map)
    {
        json.WriteStartObject();
        foreach (var (key, value) in map)
        {
            json.WritePropertyName(key);
            Write(json, value);
        }
        json.WriteEndObject();
    }

    static void WriteList(Utf8JsonWriter json, IEnumerable list)
    {
        json.WriteStartArray();
        foreach (var item in list)
            Write(json, item);
        json.WriteEndArray();
    }
}
