namespace Morvesk;

/// <summary>Shows a mark while the keyboard writes into a field.</summary>
sealed class FocusMark(TextField field, Node mark) : Component(field.Node)
{
    protected override void OnUpdate() => mark.Active = field.HasFocus;
}
