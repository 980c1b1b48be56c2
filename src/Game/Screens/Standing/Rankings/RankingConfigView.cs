namespace Morvesk;

/// <summary>A group of options in the ranking's filter.</summary>
sealed class RankingConfigView : GameComponent
{
    const float Width = 520, ItemHeight = 56;

    readonly Dictionary<int, Toggle> items = [];
    readonly Func<RankingConfig, int?> chosen;
    readonly Group group;

    /// <param name="button">The prefix of the buttons' names, followed by the option's number.</param>
    /// <param name="chosen">The option that a selection contains; null if the group doesn't apply to it.</param>
    /// <param name="choose">Called with the option that was tapped.</param>
    public RankingConfigView(
        Node sections, string title, string button, int columns, (int Id, string Name)[] choices, Func<RankingConfig, int?> chosen, Action<int> choose)
        : base(sections.Column(gap: 0))
    {
        this.chosen = chosen;
        group = new(Node);
        var heading = Node.Box(Width, 40, "Title");
        heading.Label(title, 24).At(Anchor.Left);
        Node.Picture("divider", Width, 12);
        var options = Node.Grid(Width / columns, ItemHeight, columns, gap: 0);
        foreach (var (id, name) in choices)
            items[id] = options.RadioButton($"{button}{id}", name, () => choose(id), Width / columns);
    }

    public void UpdateConfigItems(RankingConfig config)
    {
        var current = chosen(config);
        (group.Interactable, group.Opacity) = (current is not null, current is null ? 0.4f : 1);
        foreach (var (id, item) in items)
            item.IsOn.Value = id == current;
    }
}
