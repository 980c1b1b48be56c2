using static Morvesk.FilterParam;

namespace Morvesk;

/// <summary>A row of the filter: a toggle for each entry, and one for all. Entries with an icon show it.</summary>
public sealed class FilterToggles : GameComponent
{
    const float Gap = 4, ToggleHeight = 56, HeadingHeight = 32;
    const int MaxIconsPerLine = 9;
    const int MaxLines = 3; // more wouldn't fit on the screen

    readonly ToggleText allToggle;
    readonly ToggleText[] toggles;

    /// <param name="getIcon">Returns the icon for an entry's value; an empty name means its text is shown.</param>
    /// <param name="isExclusive">Whether the first entry excludes the others.</param>
    public FilterToggles(Node parent, FilterParam row, float width, Func<int, (string Bundle, string Name)>? getIcon, bool isExclusive)
        : base(parent.Box(width, GetHeight(row, getIcon is not null), "Filter"))
    {
        Node.Label(row.title, 21).At(Anchor.TopLeft, 4, 2);
        var lines = GetLineCount(row, getIcon is not null);
        var perLine = (row.table.Count + lines) / lines;
        var toggleWidth = MathF.Floor((width + Gap) / perLine) - Gap;
        allToggle = AddToggle(0, "All", "All", ChooseAll);
        toggles = [.. row.table.Select((value, i) =>
        {
            var toggle = AddToggle(i + 1, $"{i}", row.message.ElementAtOrDefault(i) ?? "", () => Choose(i, isExclusive));
            if (getIcon?.Invoke(value) is { Name.Length: > 0 } picture)
                toggle.SetPicture(picture.Bundle, picture.Name, Math.Min(toggleWidth, ToggleHeight) - 12);
            return toggle;
        })];
        SetToggles(row.current);

        ToggleText AddToggle(int index, string name, string text, Action onTap) =>
            new ToggleText(Node, row.buttonname + name, text, onTap, toggleWidth, ToggleHeight)
            .At(Anchor.TopLeft, index % perLine * (toggleWidth + Gap), -HeadingHeight - index / perLine * (ToggleHeight + Gap));
    }

    public static float GetHeight(FilterParam row, bool hasIcons) => HeadingHeight + GetLineCount(row, hasIcons) * (ToggleHeight + Gap) - Gap;

    public void SetToggles(int[] initstatus)
    {
        for (var i = 0; i < toggles.Length; i++)
        {
            toggles[i].interactable = initstatus[i] != Disabled;
            toggles[i].isOn = initstatus[i] == Chosen;
        }
        UpdateAllToggle();
    }

    public void SetToggleAll()
    {
        foreach (var toggle in toggles)
            toggle.isOn = false;
        UpdateAllToggle();
    }

    public int[] GetToggleStatus() => Array.ConvertAll(toggles, toggle => !toggle.interactable ? Disabled : toggle.isOn ? Chosen : Off);

    /// <summary>Icons need space around them to show which are chosen.</summary>
    static int GetLineCount(FilterParam row, bool hasIcons) => hasIcons ? Math.Min(MaxLines, (row.table.Count + MaxIconsPerLine) / MaxIconsPerLine) : 1;

    void ChooseAll()
    {
        SetToggleAll();
        SoundManager.PlaySE(SE.Choose);
    }

    void Choose(int index, bool isExclusive)
    {
        if (isExclusive && toggles[index].isOn)
        {
            for (var i = 0; i < toggles.Length; i++)
                toggles[i].isOn &= i == index || (index != 0 && i != 0);
        }
        SoundManager.PlaySE(SE.Choose);
        UpdateAllToggle();
    }

    void UpdateAllToggle() => allToggle.isOn = !Array.Exists(toggles, toggle => toggle.isOn);
}
