using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>Where a battle is fought.</summary>
/// <param name="Board">A kind of board that the stage has.</param>
sealed record Battlefield(Stage Stage, int Board);

/// <summary>Makes the start data of battles, by which all engines of a battle play the same one.</summary>
static class StartData
{
    const int Rule = 1;

    // Numbers of the cards of both decks. Those that are made in battle begin with 1000.
    const short First = 1, Second = 501;

    /// <summary>Draws lots for who begins.</summary>
    public static battle_init_data Make(BattleKind kind, Battlefield field, battle_user one, battle_user other)
    {
        var (first, second) = RandomNumberGenerator.GetInt32(2) == 0 ? (one, other) : (other, one);
        Number(first, First);
        Number(second, Second);
        return new()
        {
            battleId = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)),
            battleType = (int)kind,
            decks = [first, second],
            stageId = field.Stage.ID,
            boardId = field.Board,
            ruleId = Rule,
            seed = RandomNumberGenerator.GetInt32(int.MaxValue),
        };
    }

    public static battle_user SideOf(Player player, user_decks deck) => new()
    {
        playerid = player.Uid,
        playername = player.Name,
        rankpoint = player.RankPoints,
        rank = player.Rank,
        user_icon = player.Emblem,
        user_title = player.Title,
        sleeve = deck.sleeve,
        deck = Cards(deck.general_card_id, deck.adjutant_general_card_ids, deck.deck_card_ids),
    };

    /// <param name="skill">AIPattern id.</param>
    public static battle_user SideOf(EnemyDeck computer, int skill) => new()
    {
        playername = computer.name,
        rank = computer.rank_id,
        user_icon = computer.emblem,
        user_title = computer.title,
        sleeve = computer.sleeve,
        ai = (short)skill,
        deck = Cards(computer.general_card_id, computer.adjutant_general_card_ids, computer.deck),
    };

    /// <summary>What a player has brought along, each card once.</summary>
    public static int[] CardsOf(battle_init_data start, string uid) =>
        [.. start.decks.First(side => side.playerid == uid).deck.Select(card => card.id).Where(id => id != 0).Distinct()];

    /// <summary>The leader, the sub-leader, and the cards to draw.</summary>
    static battle_card[] Cards(int leader, int[] subLeaders, int[] cards) =>
        [new(leader, 0), new(subLeaders[0], 0), .. cards.Where(id => id != 0).Select(id => new battle_card(id, 0))];

    static void Number(battle_user side, short first)
    {
        for (short i = 0; i < side.deck.Length; i++)
            side.deck[i].buid = (short)(first + i);
        (side.leaderid, side.subleaderids) = (first, [(short)(first + 1)]);
    }
}
