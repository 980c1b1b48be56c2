namespace Morvesk;

/// <summary>Texts that aren't in any table.</summary>
public static class DefineText
{
    // {0} = turns left
    public const string PLAYER_TURN_MESSAGE = "<color=#00ffff>自軍行動開始</color>\n<size=18><color=#ffffff>終了まで<size=24>{0}</size>ターン</color></size>";
    public const string ENEMY_TURN_MESSAGE = "<color=#ff00ff>敵軍行動開始</color>\n<size=18><color=#ffffff>終了まで<size=24>{0}</size>ターン</color></size>";

    // {0} of {1}
    public const string PP_FORMAT = "{0}<size=24>/{1,2}</size>";
    public const string PP_BONUS_FORMAT = "<color=#00ff00>{0}</color><size=24>/{1,2}</size>";
    public const string TALON_FORMAT = "{0}<size=24>/{1,2}</size>";

    /// <summary>A text element with this font has no font set.</summary>
    public const string ENGINE_DEFAULT_FONT = "Arial";

    /// <summary>The starter decks by deck number, counted from 1.</summary>
    public static readonly string[] DECK_NAME = ["", "劉備デッキ", "曹操デッキ", "孫権デッキ"];
}
