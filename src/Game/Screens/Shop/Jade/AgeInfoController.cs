namespace Morvesk;

/// <summary>An age group with its spending limit.</summary>
sealed class AgeInfoController
{
    readonly Group canvasGroup;
    readonly Text limitText;

    public AgeInfoController(Node list, string ages)
    {
        var line = list.Box(490, 38, "Ages");
        canvasGroup = new(line);
        line.Label(ages, 23).At(Anchor.Left, 8);
        limitText = line.Label("", 23).At(Anchor.Right, -8);
    }

    public void DispInit(string limit) => limitText.Value = limit;

    /// <param name="act">Whether the player isn't in this group.</param>
    public void DispOff(bool act) => canvasGroup.Opacity = act ? 0.2f : 1;
}
