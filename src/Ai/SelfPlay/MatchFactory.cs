namespace QaGameAI;

/// <summary>Sets up battles between the computer's decks, always the same one for the same seed and number.</summary>
public sealed class MatchFactory(DATAPOOL data, int seed) : IStaticDataPool
{
    // The boards that stages may offer.
    static readonly int[] BoardKinds = [1, 2, 3, 4, 5];

    public DATAPOOL SD => data;

    /// <param name="number">Which of the seed's battles to set up.</param>
    /// <param name="deckNames">Names of the decks that must meet; the others are left to chance.</param>
    public Match CreateMatch(int number, params IReadOnlyList<string> deckNames)
    {
        var random = new Random(unchecked(seed * 1_000_003 + number));
        var first = deckNames.Count > 0 ? Find(deckNames[0]) : Pick(SD.sd_EnemyDeck);
        var second = deckNames.Count > 1 ? Find(deckNames[1]) : Pick([.. SD.sd_EnemyDeck.Where(deck => deck.general_card_id != first.general_card_id)]);
        var stage = Pick([.. SD.sd_Stage.Where(stage => stage.cpu_stage != 0)]);
        var board = Pick([.. BoardKinds.Where(kind => stage.BoardData(kind).Length > 0)]);
        return new(number, first, second, new battle_init_data
        {
            battleId = $"{seed}-{number}",
            stageId = stage.ID,
            boardId = board,
            ruleId = (byte)SD.sd_GameRule[0].ID,
            seed = random.Next(),
            uid = "first",
            decks = BattleSides.NumberCards(CreateSide(first, "first"), CreateSide(second, "second")),
        });

        T Pick<T>(T[] choices) => choices[random.Next(choices.Length)];
    }

    EnemyDeck Find(string name) =>
        Array.Find(SD.sd_EnemyDeck, deck => deck.name.Equals(name, StringComparison.OrdinalIgnoreCase))
        ?? throw new ArgumentException($"There is no deck \"{name}\", only {string.Join(", ", SD.sd_EnemyDeck.Select(deck => deck.name))}.");

    static battle_user CreateSide(EnemyDeck deck, string player) => new()
    {
        playerid = player,
        playername = deck.name,
        ai = (short)deck.pattern_id,
        deck = BattleSides.CreateDeck(deck.general_card_id, deck.adjutant_general_card_ids[0], deck.deck),
    };
}

/// <summary>Two decks and the start data of their battle.</summary>
public sealed record Match(int Number, EnemyDeck First, EnemyDeck Second, battle_init_data StartData);
