namespace Morvesk;

/// <summary>An age group, and how much it can spend.</summary>
sealed class AgeInfoController
{
    readonly Group canvasGroup;
    readonly Text limitText;

    public AgeInfoController(Node list, string ages)
    {
        var line = list.Place(490, 38, "Ages");
        canvasGroup = new(line);
        line.Label(ages, 23).At(Anchor.Left, 8);
        limitText = line.Label("", 23).At(Anchor.Right, -8);
    }

    public void DispInit(string limit) => limitText.Value = limit;

    /// <param name="act">Whether it doesn't concern the player.</param>
    public void DispOff(bool act) => canvasGroup.Opacity = act ? 0.2f : 1;
}
