using staticdata;

namespace Morvesk.Content.Data.Lessons;

/// <summary>Something that is asked of the player, or said to him. Rows of the opponent are played for him.</summary>
/// <param name="Type">How the script of the battle knows it.</param>
/// <param name="Words">At most 90 letters: nobody reads more in the middle of a battle.</param>
sealed record Row(string Type, string Words = "")
{
    /// <summary>Number of the card in the battle: 101 is the own leader, 201 the other one, and their cards follow.</summary>
    public int Unit { get; init; }

    public (int X, int Y)? Cell { get; init; }

    public Lit Lights { get; init; }

    /// <summary>Shown beside the words.</summary>
    public string Picture { get; init; } = "";

    /// <summary>What comes up on the screen with it: a code of the battle screen.</summary>
    public int Opens { get; init; }

    /// <summary>A page that is not written here.</summary>
    public int Page { get; init; }

    public bool IsOpponents { get; init; }

    public TutorialOperation ToRecord(int lesson, int id) => new()
    {
        ID = id, tutorial_id = lesson, type = Type, actor = IsOpponents ? 1 : 0, uid = Unit, what = (int)Lights, active_ui = Opens,
        dialog_id = Words.Length > 0 ? id : Page, posx = Cell is { X: var x } ? [x] : [], posy = Cell is { Y: var y } ? [y] : [],
    };

    public DialogTips ToTip(int id) => new() { ID = id, message = Words, gra_id = Picture };
}

/// <summary>Rows of the board that come out of the dark.</summary>
enum Lit
{
    None = 0,
    OwnHalf = 2,
    TheirHome = 4,
}
