using System.Text.Json;
using System.Text.Json.Serialization;

namespace RoomRx;

/// <summary>A number or text: an argument of a call, or a property. Bytes are sent as Base64.</summary>
[JsonConverter(typeof(Converter))]
public readonly record struct RoomValue
{
    readonly string? text;
    readonly int number;

    RoomValue(string? text, int number) => (this.text, this.number) = (text, number);

    public static implicit operator RoomValue(int number) => new(null, number);
    public static implicit operator RoomValue(string text) => new(text, 0);
    public static implicit operator RoomValue(byte[] bytes) => new(Convert.ToBase64String(bytes), 0);

    /// <exception cref="FormatException">The value is a text.</exception>
    public int Number => text is null ? number : throw new FormatException($"\"{text}\" is text and should be a number.");

    /// <exception cref="FormatException">The value is a number.</exception>
    public string Text => text ?? throw new FormatException($"{number} is a number and should be text.");

    /// <exception cref="FormatException">The value is not Base64.</exception>
    public byte[] Bytes => Convert.FromBase64String(Text);

    public override string ToString() => text ?? number.ToString();

    sealed class Converter : JsonConverter<RoomValue>
    {
        public override RoomValue Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.TokenType switch
        {
            JsonTokenType.Number => reader.GetInt32(),
            JsonTokenType.String => reader.GetString()!,
            _ => throw new JsonException("A room's value is a number or text."),
        };

        public override void Write(Utf8JsonWriter writer, RoomValue value, JsonSerializerOptions options)
        {
            if (value.text is null)
                writer.WriteNumberValue(value.number);
            else
                writer.WriteStringValue(value.text);
        }
    }
}
