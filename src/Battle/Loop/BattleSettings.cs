using R3;

namespace Morvesk;

/// <summary>
/// Settings of the next or current battle. The menus on the way into it fill them in; whatever they leave out keeps its last value.
/// </summary>
public sealed partial class BattleSettings(Stage stage)
{
    /// <summary>The types of the smallest and the largest board.</summary>
    public const int SmallBoardType = 3, LargeBoardType = 5;

    const int FirstStage = 11010;

    public enum VS_MODE { NPC, PLAYER }

    public enum DIFFICULTY { EASY = 1, NORMAL, HARD }

    public BattleKind battle_type { get; set; }

    /// <summary>1 to 3 for a battle scripted by the tutorial, otherwise 0.</summary>
    public int tutorial_type { get; set; }

    public int boardType { get; set; } = LargeBoardType;

    /// <summary>The id of the chosen stage; none before <see cref="Initialize"/>.</summary>
    public ReactiveProperty<int>? StageID { get; private set; }

    /// <summary>Until a deck is chosen, −1 against the computer and 0 in a room.</summary>
    public int deckplayer { get; set; } = 1;

    /// <summary>−1 until a deck is chosen.</summary>
    public int deckenemy { get; set; } = -1;

    // Leader and name shown for the computer's side.
    public int enemyleaderid { get; set; } // Card id
    public string enemyname { get; set; } = "";
    public DIFFICULTY difficulty { get; set; }

    // Set by stories and puzzles. They are cleared as soon as the battle has begun, or the player has gone elsewhere.
    public string story_subtitle { get; set; } = "";
    public int bgm_id { get; set; }

    /// <summary>The id of the player's greeting in a room; −1 for none.</summary>
    public int roomemotion { get; set; } = -1;

    /// <summary>1 for a battle between two devices, otherwise −1.</summary>
    public int networkmode { get; private set; } = -1;

    public VS_MODE vsmode { get; set; }

    /// <summary>Selects the first stage, unless one is already chosen.</summary>
    public void Initialize() => StageID ??= new(FirstStage);

    /// <summary>Sets up a battle against the computer.</summary>
    public void Solo() => (deckplayer, deckenemy, networkmode, vsmode, story_subtitle, bgm_id) = (-1, -1, -1, VS_MODE.NPC, "", 0);

    /// <summary>Sets up a battle against another player.</summary>
    public void Multi() => (networkmode, vsmode, story_subtitle, bgm_id) = (1, VS_MODE.PLAYER, "", 0);

    public bool IsSolo() => networkmode == -1;

    /// <summary>Whether such a battle is over if the game is closed during it. A story or a puzzle waits where it was.</summary>
    public static bool EndsWhenAppCloses(BattleKind kind) =>
        kind is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI or BattleKind.ROOM_MATCHI or BattleKind.FREE;

    /// <returns>The text of a greeting; empty for −1 or an unknown id.</returns>
    public string GetRoomEmotionMessage(int id) =>
        id == -1 ? "" : Array.Find(stage.SD.sd_Emotion, row => row.text_id == $"Room_{id}")?.message ?? "";
}

public static class BattleSettingsStageExtensions
{
    extension(Stage stage)
    {
        public BattleSettings BattleSettings => stage.GetOrAdd(static stage => new BattleSettings(stage));
    }
}
