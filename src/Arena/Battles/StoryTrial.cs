using Morvesk.Content.Story.Battles;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Battles;

/// <summary>Fights a battle of a story as a beginner would: with the starter deck of the story's leader. The computer plays both sides.</summary>
sealed class StoryTrial(DATAPOOL data, StoryBattle battle) : IStaticDataPool
{
    const int Ordinary = 2; // difficulty, with a steady hand

    public DATAPOOL SD => data;

    public StoryBattle Battle => battle;

    /// <summary>What keeps the battle from being fought; none if nothing does.</summary>
    public string? Trouble()
    {
        try
        {
            return new[] { true, false }.All(playerBegins => new QaGameManager(this, Start(playerBegins, seed: 1)).PostOperation(new OpGameStart()))
                ? null : "the rules refuse to begin";
        }
        catch (InvalidDataException error)
        {
            return error.Message;
        }
    }

    public (bool IsWon, int Code, int Turns) Play(int number)
    {
        var start = Start(playerBegins: number % 2 == 0, seed: number);
        var play = new SelfPlay(this, start);
        play.Finish();
        var winner = play.Battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END).user;
        return (play.Battle.data.players[winner].uid == start.uid, play.Battle.data.resultCode, (play.Battle.data.currentTurn + 1) / 2);
    }

    battle_init_data Start(bool playerBegins, int seed)
    {
        var leader = data.sd_SingleStage.First(stage => stage.ID == battle.Stage).leader_id;
        var deck = data.sd_ConstructionDeck.First(deck => deck.general_card_id == leader && deck.login_create == 1);
        var start = battle.Start(new()
        {
            playerid = "beginner", ai = (short)data.sd_EnemyDeck.First(other => other.difficulty == Ordinary).pattern_id,
            deck = BattleSides.Deck(leader, deck.adjutant_general_card_ids[0], deck.deck_card_ids),
        }, playerBegins, seed);
        (start.uid, start.battleId) = ("beginner", $"{battle.Stage}-{seed}");
        return start;
    }
}
