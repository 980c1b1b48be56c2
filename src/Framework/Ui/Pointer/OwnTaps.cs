namespace Morvesk;

/// <summary>Buttons below it always react. Elsewhere, their screen or the game's locks can prevent it.</summary>
sealed class OwnTaps(Node node) : GameComponent(node)
{
    public void Take(Func<Task> act) => Launch(act);
}
