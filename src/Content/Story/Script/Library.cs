using Morvesk.Content.Art;
using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using staticdata;

namespace Morvesk.Content.Story.Script;

/// <summary>Resolves the names in the stories and collects mistakes. Readers go on after a mistake, so that all are found at once.</summary>
/// <param name="isThorough">Whether to check pictures and line lengths, too. The game has no time for that when it starts.</param>
sealed class Library(DATAPOOL data, bool isThorough)
{
    // Collections, decks and battles refer to cards by number. Only battles refer to copies, so their numbers may change.
    const int FirstCopy = 200_000, CopiesOfAStage = 10;

    readonly List<string> mistakes = [];
    readonly List<Card> copies = [];

    public DATAPOOL Data => data;
    public IReadOnlyList<string> Mistakes => mistakes;

    /// <summary>The numbers of the nights that are told.</summary>
    public HashSet<int> Nights { get; } = [];

    /// <summary>Cards with changed values, for a single battle.</summary>
    public IReadOnlyList<Card> Copies => copies;

    public void Reject(Entry entry, string problem) => mistakes.Add($"{entry.File}, line {entry.Line}: {problem}");

    /// <param name="beginnings">Beginnings of lines that may appear there only once.</param>
    public void RejectSeconds(IEnumerable<Entry> lines, params string[] beginnings)
    {
        foreach (var beginning in beginnings)
            foreach (var second in lines.Where(line => line.Text.StartsWith(beginning, StringComparison.Ordinal)).Skip(1))
                Reject(second, $"a second line that begins with {beginning.Trim()} would take the place of the first");
    }

    /// <summary>Rejects a text that needs more rows than the screen has for it.</summary>
    /// <param name="rows">Rows that the screen has room for.</param>
    public void Measure(Entry entry, string text, float size, Face face, float width, int rows)
    {
        if (isThorough && CountRows(text, size, face, width) is var needed && needed > rows)
            Reject(entry, $"\"{text}\" needs {needed} rows, but there is only room for {rows}");
    }

    /// <summary>Finds somebody who can appear in a scene: everybody with a look of their own.</summary>
    public Card? Person(Entry entry, string name) => isThorough && Heroes.Find(name) is null
        ? Missing<Card>(entry, $"{name} has no figure. People get theirs in Heroes; a common soldier is written as \"Sentry (Chu Spearmen)\"")
        : Card(entry, name);

    public Card? Card(Entry entry, string name) =>
        Array.Find(data.sd_Card, card => card.name == name) ?? Missing<Card>(entry, $"there is no card \"{name}\"");

    public Card? LeaderCard(Entry entry, string name) =>
        Array.Find(data.sd_Card, card => card.name == name && card.attribute == Soldier.Leader) ?? Missing<Card>(entry, $"{name} leads no army. Those who do so only in the stories get a card in Commanders");

    public Card? UnitCard(Entry entry, string name) => Card(entry, name) is not { } card ? null
        : card.attribute is not (Soldier.Leader or Soldier.Treasure) ? card : Missing<Card>(entry, $"{name} cannot stand on the board as a unit");

    public EnemyDeck? Deck(Entry entry, string name) =>
        Array.Find(data.sd_EnemyDeck, deck => deck.name == name) ?? Missing<EnemyDeck>(entry, $"the computer has no deck \"{name}\"");

    public Stage? Battlefield(Entry entry, string name) =>
        Array.Find(data.sd_Stage, stage => stage.name == name) ?? Missing<Stage>(entry, $"there is no battlefield \"{name}\"");

    /// <summary>The same card with other values. Its pictures, its voice and its lines stay those of the original, but nobody can collect it.</summary>
    /// <param name="stage">Number of the stage or puzzle.</param>
    /// <param name="attack">Null for the card's own.</param>
    /// <returns>Card id.</returns>
    public int CopyOf(int original, int stage, int health, int? attack = null)
    {
        var copy = Json.Read<Card>(Json.Write(data.sd_Card.Concat(copies).First(card => card.ID == original)));
        copy.ID = FirstCopy + stage * CopiesOfAStage + copies.Count(card => card.ID / CopiesOfAStage == (FirstCopy / CopiesOfAStage) + stage);
        (copy.hp, copy.atk) = (health, attack ?? copy.atk);
        copy.illust_id = copy.homeview = copy.deck_limit = copy.pack = 0;
        copies.Add(copy);
        return copy.ID;
    }

    public StoryAreaMap? Place(Entry entry, string name) =>
        Array.Find(Places.All, place => place.symbol_name == name) ?? Missing<StoryAreaMap>(entry, $"there is no place \"{name}\" on the map");

    /// <returns>The name of the picture that hangs behind a scene.</returns>
    public string? Backdrop(Entry scene) => Backdrops.Find(data, scene.Rest) is not { } picture
        ? Missing<string>(scene, $"there is no place \"{scene.Rest}\" for a scene, only the battlefields and {string.Join(", ", Backdrops.Names)}")
        : isThorough && picture is not "" && Kit.Find(picture) is null ? Missing<string>(scene, $"nobody has painted \"{scene.Rest}\" yet") : picture;

    static int CountRows(string text, float size, Face face, float width)
    {
        var room = width * Lettering.Stretch(face);
        var (rows, row) = (1, "");
        foreach (var word in text.Split(' '))
        {
            var longer = row is "" ? word : $"{row} {word}";
            (rows, row) = Lettering.WidthOf(longer, size, face) <= room ? (rows, longer) : (rows + 1, word);
        }
        return rows;
    }

    T? Missing<T>(Entry entry, string problem) where T : class
    {
        Reject(entry, problem);
        return null;
    }
}
