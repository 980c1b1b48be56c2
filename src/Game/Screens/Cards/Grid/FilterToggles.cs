using static Morvesk.FilterParam;

namespace Morvesk;

/// <summary>A row of the filter: a toggle for each entry, and one for all. Entries with an icon show it.</summary>
public sealed class FilterToggles : GameComponent
{
    const float Gap = 4, Chip = 56, Heading = 32;
    const int MostPictures = 9; // on a line
    const int MostLines = 3; // more wouldn't fit on the screen

    readonly ToggleText allToggle;
    readonly ToggleText[] toggles;

    /// <param name="sign">Returns the icon for an entry's value; an empty name means its text is shown.</param>
    /// <param name="isExclusive">Whether the first entry excludes the others.</param>
    public FilterToggles(Node parent, FilterParam row, float width, Func<int, (string Bundle, string Name)>? sign, bool isExclusive)
        : base(parent.Place(width, HeightOf(row, sign is not null), "Filter"))
    {
        Node.Label(row.title, 21).At(Anchor.TopLeft, 4, 2);
        var lines = LinesOf(row, sign is not null);
        var perline = (row.table.Count + lines) / lines;
        var chip = MathF.Floor((width + Gap) / perline) - Gap;
        allToggle = Toggle(0, "All", "All", ChooseAll);
        toggles = [.. row.table.Select((value, i) =>
        {
            var toggle = Toggle(i + 1, $"{i}", row.message.ElementAtOrDefault(i) ?? "", () => Choose(i, isExclusive));
            if (sign?.Invoke(value) is { Name.Length: > 0 } picture)
                toggle.SetPicture(picture.Bundle, picture.Name, Math.Min(chip, Chip) - 12);
            return toggle;
        })];
        SetToggles(row.current);

        ToggleText Toggle(int at, string name, string text, Action act) =>
            new ToggleText(Node, row.buttonname + name, text, act, chip, Chip)
            .At(Anchor.TopLeft, at % perline * (chip + Gap), -Heading - at / perline * (Chip + Gap));
    }

    public static float HeightOf(FilterParam row, bool hasSigns) => Heading + LinesOf(row, hasSigns) * (Chip + Gap) - Gap;

    public void SetToggles(int[] initstatus)
    {
        for (var i = 0; i < toggles.Length; i++)
        {
            toggles[i].interactable = initstatus[i] != Disabled;
            toggles[i].isOn = initstatus[i] == Chosen;
        }
        FollowAll();
    }

    public void SetToggleAll()
    {
        foreach (var toggle in toggles)
            toggle.isOn = false;
        FollowAll();
    }

    public int[] GetToggleStatus() => Array.ConvertAll(toggles, toggle => !toggle.interactable ? Disabled : toggle.isOn ? Chosen : Off);

    /// <summary>Icons need space around them to show which are chosen.</summary>
    static int LinesOf(FilterParam row, bool hasSigns) => hasSigns ? Math.Min(MostLines, (row.table.Count + MostPictures) / MostPictures) : 1;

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
        FollowAll();
    }

    void FollowAll() => allToggle.isOn = !Array.Exists(toggles, toggle => toggle.isOn);
}
