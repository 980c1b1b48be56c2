namespace Morvesk;

/// <summary>Shows the selected name. A tap opens the list of all names, above everything else on its canvas.</summary>
sealed class DropDown : Component
{
    readonly Action<int> chosen;
    readonly PushButton button;

    public DropDown(Node parent, string name, IReadOnlyList<string> entries, Action<int> chosen, float width = 330) : base(parent.Box(width, 62, $"Choice_{name}"))
    {
        this.chosen = chosen;
        Entries = entries;
        button = Node.FlatButton($"Button_{name}", "-", "", Open, width, 62);
    }

    public IReadOnlyList<string> Entries { get; set; }

    /// <summary>The selected index. Setting it doesn't call back.</summary>
    public int Value
    {
        get;
        set
        {
            field = value;
            button.Label = Entries.ElementAtOrDefault(value) ?? "-";
        }
    } = -1;

    void Open()
    {
        var list = new Node("List", Node.GetInParents<Canvas>()!.Node).Fill();
        _ = new HitArea(list);
        var grid = list.Inset(20, 90, 20, 20).Parchment().ScrollList(gap: 6).Grid(254, 52, columns: 2, gap: 6);
        for (var i = 0; i < Entries.Count; i++)
        {
            var entry = i;
            grid.FlatButton($"Entry_{Entries[i].Replace(" ", "")}", Entries[i], "", () => Choose(list, entry), 254, 52);
        }
    }

    void Choose(Node list, int entry)
    {
        list.Destroy();
        Value = entry;
        chosen(entry);
    }
}
