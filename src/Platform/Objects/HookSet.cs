using System.Collections.Concurrent;
using System.Reflection;

namespace Morvesk.Platform;

/// <summary>The hooks that a type of component overrides. The others cost nothing.</summary>
sealed record HookSet(bool Any, bool Update, bool LateUpdate)
{
    static readonly ConcurrentDictionary<Type, HookSet> Known = [];

    public static HookSet Of(Component component) => Known.GetOrAdd(component.GetType(), Read);

    static HookSet Read(Type type)
    {
        var (update, lateUpdate) = (Has("OnUpdate"), Has("OnLateUpdate"));
        return new(update || lateUpdate || Has("OnStart") || Has("OnEnable") || Has("OnDisable"), update, lateUpdate);

        bool Has(string hook) =>
            type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)!.DeclaringType != typeof(Component);
    }
}
