namespace Morvesk;

public static class Rounds
{
    /// <summary>A duration as text. The rules count the turns of both sides, players only those of one.</summary>
    public static string Format(int turns) => turns switch
    {
        1 => "1 turn",
        2 => "1 round",
        _ => $"{turns / 2}{(turns % 2 == 0 ? "" : "½")} rounds",
    };
}
