namespace Morvesk;

/// <summary>How the player's last battle has ended: last_battle in the answer of the home screen's call. It is empty while nobody has decided.</summary>
public static class LastBattle
{
    public const string
        Won = "won",
        Lost = "lost",

        /// <summary>It does not count for either of them.</summary>
        Void = "void",

        /// <summary>Between friends. Nothing depended on it.</summary>
        Friendly = "friendly";
}
