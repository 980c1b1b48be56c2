namespace Morvesk;

/// <summary>Buttons below it always react. Elsewhere, their screen or the game's locks can prevent it.</summary>
sealed class AlwaysClickable(Node node) : GameComponent(node)
{
    public void RunAction(Func<Task> action) => RunGuarded(action);
}
