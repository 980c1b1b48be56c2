using System.Reflection;

namespace QaGameLib.BattleCore;

/// <summary>Converts any object to a debug text with its public fields and properties.</summary>
public static class ObjectExtensions
{
    const BindingFlags PublicInstance = BindingFlags.Public | BindingFlags.Instance;

    public static string ToStringFields<T>(this T value) where T : notnull =>
        string.Join(",", value.GetType().GetFields(PublicInstance).Select(field => $"{field.Name}:{field.GetValue(value)}"));

    public static string ToStringProperties<T>(this T value) where T : notnull =>
        string.Join(",", value.GetType().GetProperties(PublicInstance)
            .Where(property => property.CanRead && property.GetIndexParameters().Length == 0)
            .Select(property => $"{property.Name}:{property.GetValue(value)}"));

    public static string ToStringReflection<T>(this T value) where T : notnull =>
        $"[{value.ToStringFields()},{value.ToStringProperties()}]";
}
