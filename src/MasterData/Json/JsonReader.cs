using System.Text.Json;

namespace Morvesk;

/// <summary>Fills records from JSON.</summary>
static class JsonReader
{
    // Most numbers in the data are small, so these are boxed only once.
    static readonly object[] smallNumbers = [.. Enumerable.Range(0, 1024).Select(number => (object)number)];

    public static void ReadInto(object target, ReadOnlySpan<byte> utf8, bool isAtomic)
    {
        utf8 = utf8.TrimEnd((byte)0); // decrypted text may end in the zeros that padded its last block
        if (utf8.Length > Json.MaxBytes)
            throw new JsonException($"The text is {utf8.Length} bytes long, more than the {Json.MaxBytes} allowed.");

        var changes = isAtomic ? new List<Change>() : null;
        try
        {
            var json = new Utf8JsonReader(utf8);
            json.Read();
            ReadRecord(ref json, JsonShape.Of(target.GetType()), target, changes);
            json.Read(); // throws if anything follows
        }
        catch (Mismatch mismatch)
        {
            throw new JsonException($"{(mismatch.Path is "" ? "text" : mismatch.Path.TrimStart('.'))}: {mismatch.Message}");
        }
        catch (InvalidOperationException error) // invalid Unicode
        {
            throw new JsonException(error.Message, error);
        }

        changes?.ForEach(change => change.Field.Info.SetValue(change.Target, change.Value));
    }

    /// <param name="changes">Collects the changes to an object that is already in use; null for a new one.</param>
    static void ReadRecord(ref Utf8JsonReader json, JsonShape shape, object target, List<Change>? changes)
    {
        Expect(ref json, JsonTokenType.StartObject, "a record");
        var fields = shape.Fields;
        var next = 0;
        while (json.Read() && json.TokenType == JsonTokenType.PropertyName)
        {
            var index = Find(ref json, fields, next);
            json.Read();
            if (index < 0)
            {
                json.Skip();
                continue;
            }

            var field = fields[index];
            next = index + 1;
            try
            {
                if (ShouldMerge(ref json, field.Shape) && field.Info.GetValue(target) is { } nested)
                {
                    ReadRecord(ref json, JsonShape.Of(nested.GetType()), nested, field.Shape.Type.IsValueType ? null : changes);
                    if (!field.Shape.Type.IsValueType)
                        continue;
                    Set(field, nested);
                }
                else
                {
                    Set(field, json.TokenType == JsonTokenType.Null ? field.Info.GetValue(shape.Create()) : ReadValue(ref json, field.Shape));
                }
            }
            catch (Mismatch mismatch)
            {
                mismatch.Path = $".{field.Info.Name}{mismatch.Path}";
                throw;
            }
        }

        void Set(JsonField field, object? value)
        {
            if (changes is null)
                field.Info.SetValue(target, value);
            else
                changes.Add(new Change(target, field, value));
        }
    }

    static bool ShouldMerge(ref Utf8JsonReader json, JsonShape shape) =>
        json.TokenType == JsonTokenType.StartObject && shape is { Code: TypeCode.Object, Element: null };

    /// <summary>Keys mostly come in the order of the fields, so the search starts where the last one ended.</summary>
    static int Find(ref Utf8JsonReader json, JsonField[] fields, int next)
    {
        for (var i = next; i < fields.Length; i++)
            if (json.ValueTextEquals(fields[i].Key))
                return i;
        for (var i = 0; i < next; i++)
            if (json.ValueTextEquals(fields[i].Key))
                return i;
        return -1;
    }

    static object ReadValue(ref Utf8JsonReader json, JsonShape shape)
    {
        if (shape.Element is not null)
            return ReadList(ref json, shape);

        switch (shape.Code)
        {
            case TypeCode.Object:
                var record = shape.Create();
                ReadRecord(ref json, shape, record, changes: null);
                return record;
            case TypeCode.String:
                Expect(ref json, JsonTokenType.String, "a text");
                return json.GetString()!;
            case TypeCode.Boolean:
                return json.TokenType is JsonTokenType.True or JsonTokenType.False ? json.GetBoolean() : throw Unexpected(ref json, "true or false");
            default:
                Expect(ref json, JsonTokenType.Number, "a number");
                var number = ReadNumber(ref json, shape.Code);
                return shape.Type.IsEnum ? Enum.ToObject(shape.Type, number) : number;
        }
    }

    static object ReadList(ref Utf8JsonReader json, JsonShape shape)
    {
        Expect(ref json, JsonTokenType.StartArray, "a list");
        var element = JsonShape.Of(shape.Element!);
        var items = new List<object>();
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
        {
            try
            {
                items.Add(json.TokenType != JsonTokenType.Null ? ReadValue(ref json, element)
                    : element.Code == TypeCode.String ? "" : element.Create());
            }
            catch (Mismatch mismatch)
            {
                mismatch.Path = $"[{items.Count}]{mismatch.Path}";
                throw;
            }
        }

        var array = Array.CreateInstance(element.Type, items.Count);
        Array.Copy(items.ToArray(), array, items.Count);
        return shape.Type.IsArray ? array : Activator.CreateInstance(shape.Type, array)!;
    }

    static object ReadNumber(ref Utf8JsonReader json, TypeCode code) => code switch
    {
        TypeCode.Int32 when json.TryGetInt32(out var number) => (uint)number < smallNumbers.Length ? smallNumbers[number] : number,
        TypeCode.Int64 when json.TryGetInt64(out var number) => number,
        TypeCode.Int16 when json.TryGetInt16(out var number) => number,
        TypeCode.Byte when json.TryGetByte(out var number) => number,
        TypeCode.SByte when json.TryGetSByte(out var number) => number,
        TypeCode.UInt16 when json.TryGetUInt16(out var number) => number,
        TypeCode.UInt32 when json.TryGetUInt32(out var number) => number,
        TypeCode.UInt64 when json.TryGetUInt64(out var number) => number,
        TypeCode.Single when json.TryGetSingle(out var number) => number,
        TypeCode.Double when json.TryGetDouble(out var number) => number,
        _ => throw new Mismatch($"the number does not fit into {code}."),
    };

    static void Expect(ref Utf8JsonReader json, JsonTokenType token, string what)
    {
        if (json.TokenType != token)
            throw Unexpected(ref json, what);
    }

    static Mismatch Unexpected(ref Utf8JsonReader json, string what) => new($"expected {what}, found {json.TokenType}.");

    readonly record struct Change(object Target, JsonField Field, object? Value);

    sealed class Mismatch(string message) : Exception(message)
    {
        public string Path = "";
    }
}
