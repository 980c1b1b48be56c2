using System.Reflection;

namespace Morvesk.MasterData.Tests;

/// <summary>Objects with a different value in every field, down to the last nested record.</summary>
static class FilledObject
{
    public static T Create<T>()
    {
        var count = 0;
        return (T)CreateValue(typeof(T));

        object CreateValue(Type type)
        {
            if (type == typeof(string))
                return $"文{++count}";
            if (type == typeof(bool))
                return ++count % 2 == 0;
            if (type.IsPrimitive)
                return Convert.ChangeType(++count % 250, type);
            if (type.IsArray)
            {
                var array = Array.CreateInstance(type.GetElementType()!, 2);
                array.SetValue(CreateValue(type.GetElementType()!), 0);
                array.SetValue(CreateValue(type.GetElementType()!), 1);
                return array;
            }

            var record = Activator.CreateInstance(type)!;
            foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => field.Name != nameof(DATAPOOL.so_Ability)))
                field.SetValue(record, CreateValue(field.FieldType));
            return record;
        }
    }
}
