using Morvesk.Content.Data.Computer;

namespace Morvesk.Content.Story.Battles;

/// <summary>Plays story battles by itself, so that others can watch: with a steady style, and the starter deck of the player's leader.</summary>
public static class Beginner
{
    public const string Uid = "beginner";

    public static battle_init_data SetUpForSelfPlay(this StoryBattle battle, DATAPOOL data, bool playerBegins, int seed)
    {
        var leader = data.sd_SingleStage.First(stage => stage.ID == battle.Stage).leader_id;
        var deck = data.sd_ConstructionDeck.First(deck => deck.general_card_id == leader && deck.login_create == 1);
        var start = battle.SetUp(new()
        {
            playerid = Uid, ai = PlayStyle.Steady, sleeve = deck.sleeve,
            deck = BattleSides.CreateDeck(leader, deck.adjutant_general_card_ids[0], deck.deck_card_ids),
        }, playerBegins, seed);
        (start.uid, start.battleId, start.battleType) = (Uid, $"{battle.Stage}-{seed}", (int)BattleKind.STORY);
        return start;
    }
}
