using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Explains at the finger why something cannot be done, or what is there.</summary>
sealed class RefusalNote : GameComponent
{
    const float Seconds = 0.25f, SecondsToRead = 1.6f, SecondsForLetter = 0.05f, Above = 31, Width = 310, WordsWidth = 262, AroundWords = 38;

    /// <summary>The note's greatest distance from the middle, so that nothing is cut off.</summary>
    static readonly Vector2 Farthest = new(160, 489);

    readonly Group neededPointsGroup;
    readonly Text neededPointsText;
    Tween? fade;
    int calls;
    bool isSeen;

    public RefusalNote(Node parent) : base(new Node("Reason", parent) { Pivot = new(0.5f, 0) })
    {
        neededPointsGroup = new(Node) { Opacity = 0, BlocksInput = false };
        neededPointsText = Node.Board().Sentence("", WordsWidth, 21);
    }

    /// <summary>The id of the text that explains why the card cannot be played; empty if it can.</summary>
    public static string Of(UnitParams card) => card.qaUnit.CheckUseCard() switch
    {
        UseCheck.Playable => card.HasPlace() ? "" : "NO_PLACE",
        UseCheck.NotInHand => "NOT_HAND",
        UseCheck.TooExpensive => "PP_LACK",
        UseCheck.SameUnitOnField => "SAME_UNIT_ID",
        _ => "MAX_UNIT",
    };

    /// <returns>Whether the card can be played.</returns>
    public bool Explain(UnitParams card)
    {
        var reason = Of(card);
        if (reason.Length > 0)
            Write(Game(reason));
        return reason.Length == 0;
    }

    public void Say(string text)
    {
        Write(text);
        ShowAWhile();
    }

    public void ShowAWhile()
    {
        SetView(true);
        GoSoon();
    }

    /// <summary>Hides the note after enough time to read it, unless it is shown again meanwhile.</summary>
    public void GoSoon() => Run(async () =>
    {
        var call = calls;
        await Wait.Seconds(MathF.Max(SecondsToRead, SecondsForLetter * neededPointsText.Value.Length));
        if (call == calls)
            SetView(false);
    });

    public void SetView(bool show)
    {
        calls++;
        if (isSeen == show)
            return;
        isSeen = show;
        fade?.Kill();
        fade = neededPointsGroup.Fade(show ? 1 : 0, Seconds);
    }

    public void Follow(Vector2 point) => Node.Position = Vector2.Clamp(point + new Vector2(0, Above), -Farthest, Farthest);

    void Write(string text)
    {
        neededPointsText.Value = text;
        Node.Size = new(Width, neededPointsText.WantedHeight(WordsWidth) + AroundWords);
    }
}
