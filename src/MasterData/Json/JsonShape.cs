using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using System.Text.Json.Serialization;

namespace Morvesk;

/// <summary>How a type maps to JSON, determined once per type.</summary>
/// <remarks>
/// Fields are set by reflection: it is as fast as compiled setters, which would first have to be compiled and so slow down the
/// start of the game.
/// </remarks>
sealed class JsonShape
{
    static readonly ConcurrentDictionary<Type, JsonShape> shapes = [];

    public readonly Type Type;
    public readonly TypeCode Code; // Object for records and lists

    /// <summary>The type of the elements, when the type is a list.</summary>
    public readonly Type? Element;

    JsonField[]? fields;

    JsonShape(Type type)
    {
        Type = type;
        Code = Type.GetTypeCode(type);
        Element = type.IsArray ? type.GetElementType()
            : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
            : null;
    }

    public static JsonShape Of(Type type) => shapes.GetOrAdd(type, static type => new JsonShape(type));

    /// <summary>The fields of a record, those of its base classes first.</summary>
    public JsonField[] Fields => fields ??= [.. GetFields(Type)];

    public object Create() => Activator.CreateInstance(Type, nonPublic: true)!;

    static IEnumerable<JsonField> GetFields(Type type)
    {
        var inherited = type.BaseType is { } parent && parent != typeof(object) ? GetFields(parent) : [];
        var own = type.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(field => !field.IsInitOnly && !field.IsDefined(typeof(JsonIgnoreAttribute)))
            .Select(field => new JsonField(field));
        return inherited.Concat(own);
    }
}

sealed class JsonField(FieldInfo info)
{
    public readonly FieldInfo Info = info;
    public readonly byte[] Key = Encoding.UTF8.GetBytes(info.Name);

    JsonShape? shape;

    public JsonShape Shape => shape ??= JsonShape.Of(Info.FieldType);
}
