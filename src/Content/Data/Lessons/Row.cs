using staticdata;

namespace Morvesk.Content.Data.Lessons;

/// <summary>A task or a message for the player. The opponent's rows play by themselves.</summary>
/// <param name="Type">Its name in the battle script.</param>
/// <param name="Text">At most 90 letters: nobody reads more in the middle of a battle.</param>
sealed record Row(string Type, string Text = "")
{
    /// <summary>Number of the card in the battle: 101 is the player's leader, 201 the opponent's, and their cards follow.</summary>
    public int Unit { get; init; }

    public (int X, int Y)? Cell { get; init; }

    public BoardHighlight Highlight { get; init; }

    /// <summary>Shown beside the text.</summary>
    public string Picture { get; init; } = "";

    /// <summary>Code of the part of the battle screen that appears with this row.</summary>
    public int RevealedPart { get; init; }

    /// <summary>Id of a page that is defined elsewhere.</summary>
    public int PageId { get; init; }

    public bool IsOpponentTurn { get; init; }

    public TutorialOperation ToRecord(int lesson, int id) => new()
    {
        ID = id, tutorial_id = lesson, type = Type, actor = IsOpponentTurn ? 1 : 0, uid = Unit, what = (int)Highlight, active_ui = RevealedPart,
        dialog_id = Text.Length > 0 ? id : PageId, posx = Cell is { X: var x } ? [x] : [], posy = Cell is { Y: var y } ? [y] : [],
    };

    public DialogTips ToTip(int id) => new() { ID = id, message = Text, gra_id = Picture };
}

/// <summary>The highlighted rows of the board.</summary>
enum BoardHighlight
{
    None = 0,
    OwnHalf = 2,
    TheirHome = 4,
}
