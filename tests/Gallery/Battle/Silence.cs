using System.Reflection;

namespace Morvesk.Gallery;

/// <summary>
/// Stands in for all that is seen and heard of a battle. Tasks are done at once or last as long as the real ones, properties remember what
/// was set, and a journal records who was asked for what.
/// </summary>
public class Silence : DispatchProxy
{
    static readonly MethodInfo PutOne = typeof(Silence).GetMethod(nameof(PutSilence), BindingFlags.Static | BindingFlags.NonPublic)!;

    readonly Dictionary<string, object?> remembered = [];
    Action<string>? journal;
    bool takesTime;
    string name = "";

    /// <summary>Puts a stand-in behind every boundary of a battle. To use the real thing, put it there afterwards.</summary>
    /// <param name="journal">Hears lines such as "CanvasCardUI.AddUnit Han Spearmen 12 PLAYER".</param>
    /// <param name="takesTime">Whether tasks last as long as those of the screen.</param>
    public static void Put(Stage stage, Action<string>? journal = null, bool takesTime = false)
    {
        var borders = typeof(BattleComponent).GetProperties(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Select(property => property.PropertyType).Where(type => type.IsInterface && type != typeof(ICallScreens));
        foreach (var border in borders)
            PutOne.MakeGenericMethod(border).Invoke(null, [stage, journal, takesTime]);
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        var called = method!.Name;
        if (called.StartsWith("set_"))
        {
            remembered[called[4..]] = arguments![0];
            return null;
        }
        var result = method.ReturnType;
        if (called.StartsWith("get_"))
            return remembered.TryGetValue(called[4..], out var value) ? value : Default(result);
        journal?.Invoke($"{name}.{called} {string.Join(' ', arguments!.Select(Tell))}".TrimEnd());
        if (result == typeof(Task<IUnitView?>))
            return Task.FromResult<IUnitView?>(Make<IUnitView>(null, takesTime));
        if (result == typeof(Task<bool>))
            return Task.FromResult(true);
        if (result != typeof(Task))
            return Default(result);
        // What is called at a scene's end belongs to the battle, not to the scene.
        foreach (var end in arguments!.OfType<Action>())
            end();
        return takesTime && Durations.Of(called, arguments!) is > 0 and var seconds ? (Task)Seconds(seconds) : Task.CompletedTask;
    }

    static void PutSilence<T>(Stage stage, Action<string>? journal, bool takesTime) where T : class => stage.Put(Make<T>(journal, takesTime));

    static T Make<T>(Action<string>? journal, bool takesTime) where T : class
    {
        var made = Create<T, Silence>();
        var silence = (Silence)(object)made;
        (silence.journal, silence.takesTime, silence.name) = (journal, takesTime, typeof(T).Name[1..]);
        return made;
    }

    static object? Default(Type type) =>
        type == typeof(void) ? null : type.IsArray ? Array.CreateInstance(type.GetElementType()!, 0) : type.IsValueType ? Activator.CreateInstance(type) : null;

    static string Tell(object? argument) => argument switch
    {
        null => "–",
        string text => text,
        System.Collections.IEnumerable many => string.Join(' ', many.Cast<object?>().Select(Tell)),
        _ => $"{argument}",
    };
}
