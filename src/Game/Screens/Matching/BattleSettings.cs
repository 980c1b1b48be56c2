namespace Morvesk;

/// <summary>Which battle comes next. The menus on the way into it fill it in, and what they leave out stays as it was.</summary>
public sealed class BattleSettings
{
    // What battle_type may be. The server uses the same numbers.
    public const int FREE_MATCHI = 1, RANK_MATCHI = 2, ROOM_MATCHI = 3, STORY = 4, FREE = 9;

    /// <summary>The largest field.</summary>
    public const int LargeBoard = 5;

    public enum VS_MODE { NPC, PLAYER }

    public int battle_type { get; set; }
    public int boardType { get; set; } = LargeBoard;

    /// <summary>−1 until one is chosen.</summary>
    public int deckplayer { get; set; } = 1;

    /// <inheritdoc cref="deckplayer"/>
    public int deckenemy { get; set; } = -1;

    /// <summary>1 for a battle between two machines, else −1.</summary>
    public int networkmode { get; private set; } = -1;

    public VS_MODE vsmode { get; private set; }

    /// <summary>Against the computer.</summary>
    public void Solo() => (deckplayer, deckenemy, networkmode, vsmode) = (-1, -1, -1, VS_MODE.NPC);

    /// <summary>Against another player.</summary>
    public void Multi() => (networkmode, vsmode) = (1, VS_MODE.PLAYER);
}

public static class BattleSettingsOfStage
{
    extension(Stage stage)
    {
        public BattleSettings BattleSettings => stage.One(static _ => new BattleSettings());
    }
}
