using R3;

namespace Morvesk;

/// <summary>
/// Which battle comes next, or is being fought. The menus on the way into it fill it in, and what they leave out stays as it was.
/// </summary>
public sealed partial class BattleSettings(Stage stage)
{
    /// <summary>The sizes of fields, from the smallest to the largest.</summary>
    public const int SmallBoard = 3, LargeBoard = 5;

    const int FirstStage = 11010;

    public enum VS_MODE { NPC, PLAYER }

    public enum DIFFICULTY { EASY = 1, NORMAL, HARD }

    public BattleKind battle_type { get; set; }

    /// <summary>1 to 3 for a battle that the tutorial directs, else 0.</summary>
    public int tutorial_type { get; set; }

    public int boardType { get; set; } = LargeBoard;

    /// <summary>A stage id. There is none before <see cref="Initialize"/>.</summary>
    public ReactiveProperty<int>? StageID { get; private set; }

    /// <summary>Until one is chosen, −1 against the computer and 0 in a room.</summary>
    public int deckplayer { get; set; } = 1;

    /// <summary>−1 until one is chosen.</summary>
    public int deckenemy { get; set; } = -1;

    // How the screens name the computer's side.
    public int enemyleaderid { get; set; } // Card id
    public string enemyname { get; set; } = "";
    public DIFFICULTY difficulty { get; set; }

    // Stories and puzzles have their own; they are gone as soon as the battle has begun, or the player has gone elsewhere.
    public string story_subtitle { get; set; } = "";
    public int bgm_id { get; set; }

    /// <summary>How the player greets others in a room; −1 for not at all.</summary>
    public int roomemotion { get; set; } = -1;

    /// <summary>1 for a battle between two machines, else −1.</summary>
    public int networkmode { get; private set; } = -1;

    public VS_MODE vsmode { get; set; }

    /// <summary>The first stage is chosen until the player chooses another.</summary>
    public void Initialize() => StageID ??= new(FirstStage);

    /// <summary>Against the computer.</summary>
    public void Solo() => (deckplayer, deckenemy, networkmode, vsmode, story_subtitle, bgm_id) = (-1, -1, -1, VS_MODE.NPC, "", 0);

    /// <summary>Against another player.</summary>
    public void Multi() => (networkmode, vsmode, story_subtitle, bgm_id) = (1, VS_MODE.PLAYER, "", 0);

    public bool IsSolo() => networkmode == -1;

    /// <summary>Whether such a battle is gone when the game is closed in it. A story or a puzzle waits where it was.</summary>
    public static bool IsGoneWhenClosed(BattleKind kind) =>
        kind is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI or BattleKind.ROOM_MATCHI or BattleKind.FREE;

    /// <returns>Empty for −1, and for a greeting that does not exist.</returns>
    public string GetRoomEmotionMessage(int id) =>
        id == -1 ? "" : Array.Find(stage.SD.sd_Emotion, row => row.text_id == $"Room_{id}")?.message ?? "";
}

public static class BattleSettingsOfStage
{
    extension(Stage stage)
    {
        public BattleSettings BattleSettings => stage.One(static stage => new BattleSettings(stage));
    }
}
