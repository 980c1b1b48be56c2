namespace Morvesk;

/// <summary>Buttons below it always react. Elsewhere they do what their screen and the game's locks allow.</summary>
sealed class OwnTaps(Node node) : GameComponent(node)
{
    public void Take(Func<Task> act) => Launch(act);
}
