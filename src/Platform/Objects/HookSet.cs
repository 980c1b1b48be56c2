using System.Collections.Concurrent;
using System.Reflection;

namespace Morvesk.Platform;

/// <summary>The hooks that a type of component overrides. The others cost nothing.</summary>
sealed record HookSet(bool Any, bool Update, bool LateUpdate)
{
    static readonly ConcurrentDictionary<Type, HookSet> Cache = [];

    public static HookSet Of(Component component) => Cache.GetOrAdd(component.GetType(), Read);

    static HookSet Read(Type type)
    {
        var (update, lateUpdate) = (Overrides("OnUpdate"), Overrides("OnLateUpdate"));
        return new(update || lateUpdate || Overrides("OnStart") || Overrides("OnEnable") || Overrides("OnDisable"), update, lateUpdate);

        bool Overrides(string hook) =>
            type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)!.DeclaringType != typeof(Component);
    }
}
