namespace Morvesk;

/// <summary>The result of the player's last battle: last_battle in the answer to the home screen's call. Empty until it is decided.</summary>
public static class LastBattle
{
    public const string
        Won = "won",
        Lost = "lost",

        /// <summary>Doesn't count for either player.</summary>
        Void = "void",

        /// <summary>Between friends, with nothing at stake.</summary>
        Friendly = "friendly";
}
