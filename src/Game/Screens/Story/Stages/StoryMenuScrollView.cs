namespace Morvesk;

/// <summary>The stages of a story side by side. The middle one is selected.</summary>
public sealed class StoryMenuScrollView(Node node) : GameComponent(node)
{
    const float CellSpacing = 494;

    readonly PageSnap scon = new(node) { PageStep = CellSpacing };
    readonly List<StoryMenuScrollViewCell> cells = [];
    int currentIndex = -1;

    /// <summary>Called when another stage is in the middle.</summary>
    public Action<int>? SelectedIndexChanged { get; init; }

    public int GetIndex() => scon.Current;

    public int GetDataCount() => cells.Count;

    /// <summary>Whether the list has stopped scrolling.</summary>
    public bool IsSettled => cells.Count == 0 || Math.Abs(cells[GetIndex()].Node.WorldPosition.X - Node.WorldPosition.X) < 1;

    public void UpdateData(IReadOnlyList<SingleStatusDettail> data, int index)
    {
        while (scon.Pages.Count > 0)
            scon.RemoveAt(scon.Pages.Count - 1).Destroy();
        cells.Clear();
        cells.AddRange(data.Select((item, cellIndex) => new StoryMenuScrollViewCell(scon.Content, item, cellIndex)));
        foreach (var cell in cells)
            scon.Add(cell.Node);
        scon.Begin(Math.Clamp(index, 0, Math.Max(0, cells.Count - 1)));
        currentIndex = -1;
        UpdateCurrentStage();
    }

    public void SetIndex(int index)
    {
        SoundManager.PlaySE(SE.Choose);
        scon.GoTo(index);
    }

    public void SetLastIndex() => scon.GoTo(cells.Count - 1);

    protected override void OnUpdate() => UpdateCurrentStage();

    void UpdateCurrentStage()
    {
        if (cells.Count == 0 || currentIndex == GetIndex())
            return;
        currentIndex = GetIndex();
        foreach (var cell in cells)
            cell.SelectCell(cell.Index == currentIndex);
        SelectedIndexChanged?.Invoke(currentIndex);
    }
}
