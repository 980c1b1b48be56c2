using staticdata;

namespace Morvesk.Content.Data.Lessons;

/// <summary>A task or a message for the player. The opponent's rows play by themselves.</summary>
/// <param name="Type">Its name in the battle script.</param>
/// <param name="Words">At most 90 letters: nobody reads more in the middle of a battle.</param>
sealed record Row(string Type, string Words = "")
{
    /// <summary>Number of the card in the battle: 101 is the player's leader, 201 the opponent's, and their cards follow.</summary>
    public int Unit { get; init; }

    public (int X, int Y)? Cell { get; init; }

    public Lit Lights { get; init; }

    /// <summary>Shown beside the words.</summary>
    public string Picture { get; init; } = "";

    /// <summary>Code of the part of the battle screen that appears with this row.</summary>
    public int Opens { get; init; }

    /// <summary>Id of a page that is defined elsewhere.</summary>
    public int Page { get; init; }

    public bool IsOpponents { get; init; }

    public TutorialOperation ToRecord(int lesson, int id) => new()
    {
        ID = id, tutorial_id = lesson, type = Type, actor = IsOpponents ? 1 : 0, uid = Unit, what = (int)Lights, active_ui = Opens,
        dialog_id = Words.Length > 0 ? id : Page, posx = Cell is { X: var x } ? [x] : [], posy = Cell is { Y: var y } ? [y] : [],
    };

    public DialogTips ToTip(int id) => new() { ID = id, message = Words, gra_id = Picture };
}

/// <summary>The highlighted rows of the board.</summary>
enum Lit
{
    None = 0,
    OwnHalf = 2,
    TheirHome = 4,
}
