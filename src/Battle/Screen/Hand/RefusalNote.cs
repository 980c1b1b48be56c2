using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Explains at the finger why something cannot be done, or what is there.</summary>
sealed class RefusalNote : GameComponent
{
    const float FadeSeconds = 0.25f, SecondsToRead = 1.6f, SecondsPerLetter = 0.05f, FingerOffset = 31, Width = 310, TextWidth = 262, VerticalPadding = 38;

    /// <summary>The note's greatest distance from the middle, so that nothing is cut off.</summary>
    static readonly Vector2 MaxOffset = new(160, 489);

    readonly Group noteGroup;
    readonly Text noteText;
    Tween? fade;
    int calls;
    bool isVisible;

    public RefusalNote(Node parent) : base(new Node("Reason", parent) { Pivot = new(0.5f, 0) })
    {
        noteGroup = new(Node) { Opacity = 0, CatchesPointer = false };
        noteText = Node.Board().Paragraph("", TextWidth, 21);
    }

    /// <summary>The id of the text that explains why the card cannot be played; empty if it can.</summary>
    public static string GetReasonId(UnitParams card) => card.qaUnit.CheckUseCard() switch
    {
        Playability.Playable => card.HasFreeCell() ? "" : "NO_PLACE",
        Playability.NotInHand => "NOT_HAND",
        Playability.TooExpensive => "PP_LACK",
        Playability.SameUnitOnField => "SAME_UNIT_ID",
        _ => "MAX_UNIT",
    };

    /// <returns>Whether the card can be played. If not, the note has the reason but isn't shown yet.</returns>
    public bool CheckPlayable(UnitParams card)
    {
        var reason = GetReasonId(card);
        if (reason.Length > 0)
            SetText(GetGameText(reason));
        return reason.Length == 0;
    }

    public void Show(string text)
    {
        SetText(text);
        ShowBriefly();
    }

    public void ShowBriefly()
    {
        SetVisible(true);
        HideAfterReading();
    }

    /// <summary>Hides the note after enough time to read it, unless it is shown again meanwhile.</summary>
    public void HideAfterReading() => Run(async () =>
    {
        var call = calls;
        await Wait.Seconds(MathF.Max(SecondsToRead, SecondsPerLetter * noteText.Value.Length));
        if (call == calls)
            SetVisible(false);
    });

    public void SetVisible(bool show)
    {
        calls++;
        if (isVisible == show)
            return;
        isVisible = show;
        fade?.Kill();
        fade = noteGroup.Fade(show ? 1 : 0, FadeSeconds);
    }

    public void Follow(Vector2 point) => Node.Position = Vector2.Clamp(point + new Vector2(0, FingerOffset), -MaxOffset, MaxOffset);

    void SetText(string text)
    {
        noteText.Value = text;
        Node.Size = new(Width, noteText.GetPreferredHeight(TextWidth) + VerticalPadding);
    }
}
