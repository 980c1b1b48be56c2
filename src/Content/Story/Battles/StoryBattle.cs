using staticdata;

namespace Morvesk.Content.Story.Battles;

/// <summary>A battle of a story, with its own rules.</summary>
public sealed record StoryBattle
{
    /// <summary>SingleStage id.</summary>
    public required int Stage { get; init; }

    /// <summary>File and line, for anyone who has to change it.</summary>
    public required string Source { get; init; }

    /// <summary>Card id of the opponent.</summary>
    public required int Leader { get; init; }
    public required string LeaderName { get; init; }
    public required EnemyDeck Deck { get; init; }

    /// <summary>AIPattern id.</summary>
    public required int PlayStyleId { get; init; }
    public required int Battlefield { get; init; }
    public required BoardKind Size { get; init; }

    /// <summary>GameRule id; 1 for the usual rules.</summary>
    public int RuleId { get; init; } = 1;

    /// <summary>Null if it is decided by lot.</summary>
    public bool? PlayerBegins { get; init; }

    /// <summary>Card that takes the place of the player's leader; 0 for none.</summary>
    public int PlayerLeader { get; init; }

    /// <summary>Cards that the opponent can draw.</summary>
    public int DeckSize { get; init; } = PlayableDeck.Size;

    /// <summary>The cards on the board when it begins.</summary>
    public IReadOnlyList<StartingCard> StartingCards { get; init; } = [];

    /// <summary>How many of a hundred battles a beginner's deck should win.</summary>
    public int TargetWinRate { get; init; }

    /// <summary>Size of the board.</summary>
    public int Width { get; init; }
    public int Height { get; init; }

    /// <param name="player">The player with their deck, to which the battle may add cards.</param>
    /// <param name="playerBegins">Ignored if the battle's own rules say who begins.</param>
    public battle_init_data SetUp(battle_user player, bool playerBegins, int seed)
    {
        var playerIsFirst = PlayerBegins ?? playerBegins;
        var computer = CreateOpponent();
        if (PlayerLeader != 0)
            player.deck[0].id = PlayerLeader;
        var start = new battle_init_data
        {
            decks = playerIsFirst ? BattleSides.NumberCards(player, computer) : BattleSides.NumberCards(computer, player),
            stageId = Battlefield, boardId = (int)Size, ruleId = (byte)RuleId, seed = seed,
        };
        AddStartingCards(player, isPlayer: true, playerIsFirst);
        AddStartingCards(computer, isPlayer: false, playerIsFirst);
        return start;
    }

    battle_user CreateOpponent() => new()
    {
        playername = LeaderName, ai = (short)PlayStyleId, rank = Deck.rank_id, user_icon = Deck.emblem, user_title = Deck.title, sleeve = Deck.sleeve,
        deck = BattleSides.CreateDeck(Leader, Deck.adjutant_general_card_ids[0], [.. Deck.deck.Where((_, index) => IsInShortDeck(index))]),
    };

    /// <summary>Thins out the deck evenly, so that it keeps its character.</summary>
    bool IsInShortDeck(int index) => (index + 1) * DeckSize / Deck.deck.Length > index * DeckSize / Deck.deck.Length;

    /// <summary>Cells count from the side that begins.</summary>
    void AddStartingCards(battle_user side, bool isPlayer, bool playerIsFirst)
    {
        var joining = new List<battle_card>();
        var next = side.leaderid + side.deck.Length;
        side.unit = [.. StartingCards.Where(card => card.IsPlayerSide == isPlayer).Select(card =>
        {
            if (!card.IsLeader)
                joining.Add(new(card.Card, (short)(next + joining.Count)));
            return new first_unit
            {
                buid = card.IsLeader ? side.leaderid : joining[^1].buid,
                pos_x = playerIsFirst ? card.Cell.X : Width - 1 - card.Cell.X,
                pos_y = playerIsFirst ? card.Cell.Y : Height - 1 - card.Cell.Y,
            };
        })];
        side.deck = [.. side.deck, .. joining];
    }
}

/// <summary>A card that is on the board when a battle begins.</summary>
/// <param name="Card">Card id; 0 for the leader of that side, which then starts there and not at home.</param>
/// <param name="Cell">As the player sees it.</param>
public sealed record StartingCard(bool IsPlayerSide, int Card, Cell Cell)
{
    public bool IsLeader => Card == 0;
}
