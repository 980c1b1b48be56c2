using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Shows whose turn it is, with the remaining time as a burning line below.</summary>
sealed class TurnBoard : BattlePart
{
    const float LineWidth = 212, Gap = 26;

    // Seconds left when the line starts to turn red, and how long that takes.
    const float RedStart = 5, ReddenSeconds = 2.5f;

    readonly Node board;
    readonly Text turnText;
    readonly Node line, ember;
    readonly Image burningRope;

    public TurnBoard(Node parent) : base(new("TurnBoard", parent) { Position = new(0, 410) })
    {
        board = Node.Box(240, 58);
        board.Active = false;
        turnText = board.Panel("panel-red", Ground.Kind.Lacquer).Heading();
        (turnText.Size, turnText.Node.Position) = (25, new(0, 3));
        line = Node.Box(LineWidth + 8, 12, "Time");
        line.Position = new(0, -38);
        _ = new Image(line) { Tint = Colours.Lacquer, TakesInput = false };
        var rope = new Node("Rope", line) { Size = new(LineWidth, 6), Pivot = new(0, 0.5f), Position = new(-LineWidth / 2, 0) };
        burningRope = new Image(rope) { TakesInput = false };
        ember = line.Picture("glow-lamp", 30, 30).Node;
        HideTime();
    }

    public void SetTurn(Actor side)
    {
        board.Active = true;
        turnText.Value = GetGameText(side != BattleData.myActor ? "TURN_OTHER"
            : BattleSettings.battle_type == BattleKind.PUZZLE ? "TURN_PUZZLE" : "TURN_MINE", Count());
        board.Size = board.Size with { X = MathF.Max(240, turnText.PreferredWidth + 2 * Gap) };
    }

    /// <param name="left">The seconds left.</param>
    public void SetTime(float left)
    {
        var fraction = Math.Clamp(left / GameManager.TURN_TIME_SEC, 0, 1);
        line.Active = true;
        burningRope.Node.Size = new(LineWidth * fraction, 6);
        burningRope.Tint = Color.Lerp(Colours.Heading, Colours.Vermilion, Math.Clamp((RedStart - left) / ReddenSeconds, 0, 1));
        ember.Position = new(LineWidth * (fraction - 0.5f), 0);
    }

    public void HideTime() => line.Active = false;

    /// <summary>The turn, with the last one if a story sets it. Ordinary battles hardly ever reach theirs.</summary>
    string Count()
    {
        var (turn, last) = (BattleData.currentturn, GameManager.game.data.maxTurn);
        return BattleSettings.battle_type == BattleKind.STORY && last < SD.sd_GameRule.Max(rule => rule.turn)
            ? GetGameText("TURN_COUNT", turn, last) : $"{turn}";
    }
}
