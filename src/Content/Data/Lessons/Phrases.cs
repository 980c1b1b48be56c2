namespace Morvesk.Content.Data.Lessons;

/// <summary>Helpers for writing the rows of a lesson.</summary>
static class Phrases
{
    // Parts of the battle screen that are hidden until a lesson needs them.
    const int Formations = 102, LargeCards = 106;

    /// <summary>The player's leader speaks.</summary>
    public static Row LeaderSays(string text, BoardHighlight highlight = BoardHighlight.None, string picture = "") =>
        new(TutorialRowType.EMOTE, text) { Highlight = highlight, Picture = picture };

    public static Row Attack(int unitUid, int x, int y, string text = "") => ActOnCell(TutorialRowType.FIELD_ATTACK, unitUid, x, y, text);

    public static Row Move(int unitUid, int x, int y, string text = "") => ActOnCell(TutorialRowType.FIELD_MOVE, unitUid, x, y, text);

    /// <summary>The unit shoots from where it stands.</summary>
    public static Row Shoot(int unitUid, int x, int y, string text = "") => ActOnCell(TutorialRowType.FIELD_DIRECTATTACK, unitUid, x, y, text);

    public static Row PlayCard(int cardUid, int x, int y, string text = "") => ActOnCell(TutorialRowType.HAND, cardUid, x, y, text);

    /// <summary>The next row names the target.</summary>
    public static Row PlayCardNeedingTarget(int cardUid, int x, int y, string text) => ActOnCell(TutorialRowType.HAND_TARGET, cardUid, x, y, text);

    public static Row ChooseTarget(int targetUid, int x, int y, string text) => ActOnCell(TutorialRowType.TARGET_SELECT, targetUid, x, y, text);

    public static Row EndTurn(string text = "") => new(TutorialRowType.END_BUTTON, text);

    public static Row OpenFormations(string text) => new(TutorialRowType.FORMATION_BUTTON, text) { RevealedPart = Formations };

    public static Row UseFormation(string text) => new(TutorialRowType.FORMATION_ACTIVATE, text);

    /// <summary>From here on both sides play as they like, until one has won.</summary>
    public static Row PlayFreely() => new(TutorialRowType.CHANGE_AI) { RevealedPart = LargeCards };

    public static Row AnnouncePresent() => new(TutorialRowType.DIALOG) { PageId = TipsPage.REWARD_ID };

    /// <summary>The opponent's turn, including its end.</summary>
    public static IEnumerable<Row> OpponentTurn(params Row[] rows) => rows.Append(EndTurn()).Select(row => row with { IsOpponentTurn = true });

    static Row ActOnCell(string type, int unitUid, int x, int y, string text) => new(type, text) { Unit = unitUid, Cell = (x, y) };
}
