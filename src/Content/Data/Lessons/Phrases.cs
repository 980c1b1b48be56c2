namespace Morvesk.Content.Data.Lessons;

/// <summary>Helpers for writing the rows of a lesson.</summary>
static class Phrases
{
    // Parts of the battle screen that are hidden until a lesson needs them.
    const int Formations = 102, LargeCards = 106;

    /// <summary>The player's leader speaks.</summary>
    public static Row Say(string words, Lit lights = Lit.None, string picture = "") => new(RowType.EMOTE, words) { Lights = lights, Picture = picture };

    public static Row Strike(int unit, int x, int y, string words = "") => On(RowType.FIELD_ATTACK, unit, x, y, words);

    public static Row Go(int unit, int x, int y, string words = "") => On(RowType.FIELD_MOVE, unit, x, y, words);

    /// <summary>The unit shoots from where it stands.</summary>
    public static Row Shoot(int unit, int x, int y, string words = "") => On(RowType.FIELD_DIRECTATTACK, unit, x, y, words);

    public static Row Call(int card, int x, int y, string words = "") => On(RowType.HAND, card, x, y, words);

    /// <summary>Calls a card that needs a target. The next row names the target.</summary>
    public static Row CallAndAim(int card, int x, int y, string words) => On(RowType.HAND_TARGET, card, x, y, words);

    public static Row Choose(int unit, int x, int y, string words) => On(RowType.TARGET_SELECT, unit, x, y, words);

    public static Row EndTurn(string words = "") => new(RowType.END_BUTTON, words);

    public static Row OpenFormations(string words) => new(RowType.FORMATION_BUTTON, words) { Opens = Formations };

    public static Row CallFormation(string words) => new(RowType.FORMATION_ACTIVATE, words);

    /// <summary>From here on both sides play as they like, until one has won.</summary>
    public static Row PlayFreely() => new(RowType.CHANGE_AI) { Opens = LargeCards };

    public static Row HandOverPresent() => new(RowType.DIALOG) { Page = TipsPage.REWARD_ID };

    /// <summary>The opponent's turn.</summary>
    public static IEnumerable<Row> Opponent(params Row[] rows) => rows.Append(EndTurn()).Select(row => row with { IsOpponents = true });

    static Row On(string type, int unit, int x, int y, string words) => new(type, words) { Unit = unit, Cell = (x, y) };
}
