using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>Where a battle is fought.</summary>
/// <param name="Board">One of the stage's boards.</param>
sealed record Battlefield(Stage Stage, int Board);

/// <summary>Creates the start data of battles. Every engine that plays a battle starts from the same data.</summary>
static class StartData
{
    const int Rule = 1;

    public static battle_init_data Create(BattleKind kind, Battlefield field, battle_user player, battle_user other) =>
        Create(kind, (playerBegins, seed) => new()
        {
            decks = playerBegins ? BattleSides.NumberCards(player, other) : BattleSides.NumberCards(other, player),
            stageId = field.Stage.ID, boardId = field.Board, ruleId = Rule, seed = seed,
        });

    /// <summary>Draws lots to decide who begins, and gives the battle an id that nobody can guess.</summary>
    public static battle_init_data Create(BattleKind kind, Func<bool, int, battle_init_data> setUp)
    {
        var start = setUp(RandomNumberGenerator.GetInt32(2) == 0, RandomNumberGenerator.GetInt32(int.MaxValue));
        (start.battleId, start.battleType) = (Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)), (int)kind);
        return start;
    }

    public static battle_user CreateSide(Player player, user_decks deck)
    {
        var side = CreateEmptySide(player);
        (side.sleeve, side.deck) = (deck.sleeve, BattleSides.CreateDeck(deck.general_card_id, deck.adjutant_general_card_ids[0], deck.deck_card_ids));
        return side;
    }

    public static battle_user CreateEmptySide(Player player) => new()
    {
        playerid = player.Uid,
        playername = player.Name,
        rankpoint = player.RankPoints,
        rank = player.Rank,
        user_icon = player.Emblem,
        user_title = player.Title,
    };

    /// <param name="playStyle">AIPattern id.</param>
    public static battle_user CreateSide(EnemyDeck computer, int playStyle) => new()
    {
        playername = computer.name,
        rank = computer.rank_id,
        user_icon = computer.emblem,
        user_title = computer.title,
        sleeve = computer.sleeve,
        ai = (short)playStyle,
        deck = BattleSides.CreateDeck(computer.general_card_id, computer.adjutant_general_card_ids[0], computer.deck),
    };

    public static int[] GetDistinctCardIds(battle_user side) => [.. side.deck.Select(card => card.id).Distinct()];
}
