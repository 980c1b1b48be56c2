namespace Morvesk.Gallery;

/// <summary>Does something when the middle button of the mouse goes down. A button of the page does the same.</summary>
abstract class MiddleClick(Node node) : Component(node)
{
    public abstract void Press();

    protected bool IsHeld { get; private set; }

    protected override void OnUpdate()
    {
        foreach (var input in Stage.Inputs.ThisFrame.Where(static input => input.Button == PointerButton.Middle))
        {
            IsHeld = input.Kind == InputKind.PointerPressed || IsHeld && input.Kind != InputKind.PointerReleased;
            if (input.Kind == InputKind.PointerPressed)
                Press();
        }
    }
}
