using Morvesk.Content.Story.Battles;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Battles;

/// <summary>Lets a beginner fight a story battle.</summary>
sealed class StoryTrial(DATAPOOL data, StoryBattle battle) : IStaticDataPool
{
    public DATAPOOL SD => data;

    public StoryBattle Battle => battle;

    /// <summary>Why the battle cannot be fought; null if it can.</summary>
    public string? FindSetupProblem()
    {
        try
        {
            return new[] { true, false }.All(playerBegins => new QaGameManager(this, battle.SetUpForSelfPlay(data, playerBegins, seed: 1)).PostOperation(new OpGameStart()))
                ? null : "the rules refuse to begin";
        }
        catch (InvalidDataException error)
        {
            return error.Message;
        }
    }

    public (bool IsWon, int Code, int Turns) Play(int number)
    {
        var start = battle.SetUpForSelfPlay(data, playerBegins: number % 2 == 0, seed: number);
        var play = new SelfPlay(this, start);
        play.Run();
        var winner = play.Battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END).user;
        return (play.Battle.data.players[winner].uid == Beginner.Uid, play.Battle.data.resultCode, (play.Battle.data.currentTurn + 1) / 2);
    }
}
