using staticdata;

namespace Morvesk.Content.Story.Battles;

/// <summary>The kinds of boards, by the numbers of the rules.</summary>
public enum BoardSize
{
    Small = 3,
    Medium = 4,
    Large = 5,
}

static class BoardSizes
{
    public static int[] GetLayoutIds(this BoardSize size, Stage stage) => size switch
    {
        BoardSize.Small => stage.board54,
        BoardSize.Medium => stage.board75,
        _ => stage.board76,
    };
}
