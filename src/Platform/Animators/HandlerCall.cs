using System.Reflection;

namespace Morvesk.Platform;

/// <summary>A method call at a certain time of a <see cref="Motion"/>.</summary>
sealed record HandlerCall(float Time, string Handler, int? Number)
{
    const BindingFlags Search = BindingFlags.Instance | BindingFlags.Public;

    public void Tell(Node node)
    {
        object[] arguments = Number is { } number ? [number] : [];
        var types = Array.ConvertAll(arguments, static argument => argument.GetType());
        var isHeard = false;
        foreach (var component in node.Components.ToArray())
        {
            if (component.GetType().GetMethod(Handler, Search, types) is not { } method)
                continue;
            isHeard = true;
            component.Run(() => method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, arguments, null) as Task ?? Task.CompletedTask);
        }
        if (!isHeard)
            node.Stage.Log.Error($"a clip on {node}", new MissingMethodException($"No component has a public {Handler}({(Number is null ? "" : "int")})."));
    }
}
