namespace Morvesk.Server;

/// <summary>The player's current or last battle.</summary>
sealed class BattleRecord
{
    public string Id = ""; // battleId; empty before the first battle
    public BattleKind Kind;
    public int Leader; // Card id
    public int[] Deck = []; // card ids, each once; empty once the outcome is recorded
    public int Computer; // EnemyDeck id, or setting_id of a puzzle; 0 = a human opponent
    public int Stage; // SingleStage id, in stories
    public BattleOutcome? Outcome; // null while the battle is running

    public bool IsRunning => Id is not "" && Outcome is null;
}

/// <summary>What a battle earned. It is stored because the game may ask more than once.</summary>
sealed class BattleOutcome
{
    public string Ending = ""; // see LastBattle
    public BattleResultInfo Result = new();
    public advanced_missions[] Missions = [];
    public int[] NewOpponents = []; // EnemyDeck ids
    public bool IsCheat; // the server found the player cheating
}

/// <summary>Victories in a row in one kind of battle.</summary>
sealed class Streak
{
    public BattleKind Kind;
    public int Wins;
}
