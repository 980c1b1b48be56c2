namespace Morvesk;

/// <summary>The one manager of each type on a stage.</summary>
public sealed class Singletons
{
    readonly Dictionary<Type, Component> instances = [];

    internal static Singletons Of(Stage stage) => stage.GetOrAdd(static _ => new Singletons());

    /// <summary>Registers a manager, unless another one of its type is alive. Returns whether it did.</summary>
    internal bool TryRegister<T>(Component manager)
    {
        if (instances.GetValueOrDefault(typeof(T)).Alive() is not null)
            return false;
        instances[typeof(T)] = manager;
        return true;
    }

    internal T? Find<T>() where T : Component => (T?)instances.GetValueOrDefault(typeof(T)).Alive();
}

public static class SingletonsStageExtensions
{
    extension(Stage stage)
    {
        /// <summary>The manager of this type. It must exist already: it is never created here.</summary>
        public T Instance<T>() where T : SingletonComponent<T> =>
            Singletons.Of(stage).Find<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} in any scene.");

        /// <summary>The same, but null when there is none.</summary>
        public T? FindInstance<T>() where T : SingletonComponent<T> => Singletons.Of(stage).Find<T>();
    }
}
