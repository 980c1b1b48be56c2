namespace Morvesk.Server;

/// <summary>The battle that a player is in, or was in last.</summary>
sealed class BattleRecord
{
    public string Id = ""; // battleId; empty before the first battle
    public BattleKind Kind;
    public int Leader; // Card id
    public int[] Deck = []; // ids of its cards, each once, until the battle is booked
    public int Computer; // EnemyDeck id, or setting_id of a puzzle; 0 = a person
    public int Stage; // SingleStage id, in stories
    public BattleOutcome? Outcome; // none while it runs

    public bool IsRunning => Id is not "" && Outcome is null;
}

/// <summary>What a battle has brought. The game may ask for it more than once.</summary>
sealed class BattleOutcome
{
    public string Ending = ""; // see LastBattle
    public BattleResultInfo Result = new();
    public advanced_missions[] Missions = [];
    public int[] NewOpponents = []; // EnemyDeck ids
    public bool IsCheat; // the server has found the player's reports to be false
}

/// <summary>Victories in a row in one kind of battle.</summary>
sealed class Streak
{
    public BattleKind Kind;
    public int Wins;
}
