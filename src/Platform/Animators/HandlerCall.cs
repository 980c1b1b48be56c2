using System.Reflection;

namespace Morvesk.Platform;

/// <summary>A method call at a certain time of a <see cref="Motion"/>.</summary>
sealed record HandlerCall(float Time, string Handler, int? Number)
{
    const BindingFlags Search = BindingFlags.Instance | BindingFlags.Public;

    public void Invoke(Node node)
    {
        object[] arguments = Number is { } number ? [number] : [];
        var types = Array.ConvertAll(arguments, static argument => argument.GetType());
        var isHandled = false;
        foreach (var component in node.Components.ToArray())
        {
            if (component.GetType().GetMethod(Handler, Search, types) is not { } method)
                continue;
            isHandled = true;
            component.Run(() => method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, arguments, null) as Task ?? Task.CompletedTask);
        }
        if (!isHandled)
            node.Stage.Log.Error($"a clip on {node}", new MissingMethodException($"No component has a public {Handler}({(Number is null ? "" : "int")})."));
    }
}
