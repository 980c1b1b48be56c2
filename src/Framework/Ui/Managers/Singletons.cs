namespace Morvesk;

/// <summary>Who is the one manager of its type on a stage.</summary>
public sealed class Singletons
{
    readonly Dictionary<Type, Component> instances = [];

    internal static Singletons Of(Stage stage) => stage.One(static _ => new Singletons());

    /// <summary>Whether it is the one from now on, since there is no other that lives.</summary>
    internal bool Register<T>(Component manager)
    {
        if (instances.GetValueOrDefault(typeof(T)).Alive() is not null)
            return false;
        instances[typeof(T)] = manager;
        return true;
    }

    internal T? Find<T>() where T : Component => (T?)instances.GetValueOrDefault(typeof(T)).Alive();
}

public static class SingletonsOfStage
{
    extension(Stage stage)
    {
        /// <summary>The manager of this type. It must have been made; nothing is made by asking.</summary>
        public T Instance<T>() where T : SingletonComponent<T> =>
            Singletons.Of(stage).Find<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} in any scene.");

        /// <summary>The same where it may be missing.</summary>
        public T? InstanceOrNone<T>() where T : SingletonComponent<T> => Singletons.Of(stage).Find<T>();
    }
}
