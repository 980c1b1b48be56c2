using System.Reflection;

namespace Morvesk.Gallery;

/// <summary>
/// Stands in for all that is seen and heard of a battle. Tasks are done at once or last as long as the real ones, properties remember what
/// was set, and a journal records who was asked for what.
/// </summary>
public class BattleStub : DispatchProxy
{
    static readonly MethodInfo RegisterMethod = typeof(BattleStub).GetMethod(nameof(Register), BindingFlags.Static | BindingFlags.NonPublic)!;

    readonly Dictionary<string, object?> propertyValues = [];
    Action<string>? journal;
    bool takesTime;
    string name = "";

    /// <summary>Puts a stand-in behind every boundary of a battle. To use the real thing, put it there afterwards.</summary>
    /// <param name="journal">Hears lines such as "CanvasCardUI.AddUnit Han Spearmen 12 PLAYER".</param>
    /// <param name="takesTime">Whether tasks last as long as those of the screen.</param>
    public static void RegisterAll(Stage stage, Action<string>? journal = null, bool takesTime = false)
    {
        var interfaces = typeof(BattleComponent).GetProperties(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Select(property => property.PropertyType).Where(type => type.IsInterface && type != typeof(ICallScreens));
        foreach (var interfaceType in interfaces)
            RegisterMethod.MakeGenericMethod(interfaceType).Invoke(null, [stage, journal, takesTime]);
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        var methodName = method!.Name;
        if (methodName.StartsWith("set_"))
        {
            propertyValues[methodName[4..]] = arguments![0];
            return null;
        }
        var result = method.ReturnType;
        if (methodName.StartsWith("get_"))
            return propertyValues.TryGetValue(methodName[4..], out var value) ? value : GetDefault(result);
        journal?.Invoke($"{name}.{methodName} {string.Join(' ', arguments!.Select(Format))}".TrimEnd());
        if (result == typeof(Task<IUnitView?>))
            return Task.FromResult<IUnitView?>(CreateProxy<IUnitView>(null, takesTime));
        if (result == typeof(Task<bool>))
            return Task.FromResult(true);
        if (result != typeof(Task))
            return GetDefault(result);
        // What is called at a scene's end belongs to the battle, not to the scene.
        foreach (var end in arguments!.OfType<Action>())
            end();
        return takesTime && Durations.GetSeconds(methodName, arguments!) is > 0 and var seconds ? (Task)Seconds(seconds) : Task.CompletedTask;
    }

    static void Register<T>(Stage stage, Action<string>? journal, bool takesTime) where T : class => stage.Register(CreateProxy<T>(journal, takesTime));

    static T CreateProxy<T>(Action<string>? journal, bool takesTime) where T : class
    {
        var proxy = Create<T, BattleStub>();
        var stub = (BattleStub)(object)proxy;
        (stub.journal, stub.takesTime, stub.name) = (journal, takesTime, typeof(T).Name[1..]);
        return proxy;
    }

    static object? GetDefault(Type type) =>
        type == typeof(void) ? null : type.IsArray ? Array.CreateInstance(type.GetElementType()!, 0) : type.IsValueType ? Activator.CreateInstance(type) : null;

    static string Format(object? argument) => argument switch
    {
        null => "–",
        string text => text,
        System.Collections.IEnumerable items => string.Join(' ', items.Cast<object?>().Select(Format)),
        _ => $"{argument}",
    };
}
