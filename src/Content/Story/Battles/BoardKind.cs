using staticdata;

namespace Morvesk.Content.Story.Battles;

/// <summary>The kinds of boards, by the numbers of the rules.</summary>
public enum BoardKind
{
    Small = 3,
    Medium = 4,
    Large = 5,
}

static class BoardKinds
{
    public static int[] GetLayoutIds(this BoardKind size, Stage stage) => size switch
    {
        BoardKind.Small => stage.board54,
        BoardKind.Medium => stage.board75,
        _ => stage.board76,
    };
}
