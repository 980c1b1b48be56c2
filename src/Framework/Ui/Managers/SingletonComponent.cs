namespace Morvesk;

/// <summary>
/// A manager of which there is one at a time, in its scene or in the whole game. A second one removes itself when it is made.
/// Others reach it through <c>Stage.Instance</c>.
/// </summary>
public abstract class SingletonComponent<T> : GameComponent where T : SingletonComponent<T>
{
    protected SingletonComponent(Node node) : base(node)
    {
        if (!Singletons.Of(Stage).TryRegister<T>(this))
            Destroy();
    }
}
