namespace Morvesk.Platform;

/// <summary>Toggles of which exactly one is on, once the first has been switched on.</summary>
public sealed class ToggleGroup
{
    public Toggle? Selected { get => field.Alive(); private set; }

    internal void Select(Toggle toggle)
    {
        var last = Selected;
        Selected = toggle;
        if (last is not null && last != toggle)
            last.IsOn.Value = false;
    }
}
