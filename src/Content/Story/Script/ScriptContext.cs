using Morvesk.Content.Art;
using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using staticdata;

namespace Morvesk.Content.Story.Script;

/// <summary>Resolves the names in the stories and collects mistakes. Readers go on after a mistake, so that all are found at once.</summary>
/// <param name="isThorough">Whether to check pictures and line lengths, too. The game has no time for that when it starts.</param>
sealed class ScriptContext(DATAPOOL data, bool isThorough)
{
    // Collections, decks and battles refer to cards by number. Only battles refer to copies, so their numbers may change.
    const int FirstCopy = 200_000, CopiesPerBattle = 10;

    readonly List<string> mistakes = [];
    readonly List<Card> copies = [];

    public DATAPOOL Data => data;
    public IReadOnlyList<string> Mistakes => mistakes;

    /// <summary>The numbers of the nights that are told.</summary>
    public HashSet<int> Nights { get; } = [];

    /// <summary>Cards with changed values, for a single battle.</summary>
    public IReadOnlyList<Card> Copies => copies;

    public void Reject(Entry entry, string problem) => mistakes.Add($"{entry.File}, line {entry.Line}: {problem}");

    /// <param name="prefixes">Beginnings of lines that may appear there only once.</param>
    public void RejectDuplicatePrefixes(IEnumerable<Entry> lines, params string[] prefixes)
    {
        foreach (var prefix in prefixes)
            foreach (var second in lines.Where(line => line.Text.StartsWith(prefix, StringComparison.Ordinal)).Skip(1))
                Reject(second, $"a second line that begins with {prefix.Trim()} would take the place of the first");
    }

    /// <summary>Rejects a text that needs more rows than the screen has for it.</summary>
    /// <param name="maxRows">Rows that the screen has room for.</param>
    public void CheckFit(Entry entry, string text, float size, FontFace face, float width, int maxRows)
    {
        if (isThorough && CountRows(text, size, face, width) is var needed && needed > maxRows)
            Reject(entry, $"\"{text}\" needs {needed} rows, but there is only room for {maxRows}");
    }

    /// <summary>Finds somebody who can appear in a scene: everybody with a look of their own.</summary>
    public Card? FindPerson(Entry entry, string name) => isThorough && Heroes.Find(name) is null
        ? Reject<Card>(entry, $"{name} has no figure. People get theirs in Heroes; a common soldier is written as \"Sentry (Chu Spearmen)\"")
        : FindCard(entry, name);

    public Card? FindCard(Entry entry, string name) =>
        Array.Find(data.sd_Card, card => card.name == name) ?? Reject<Card>(entry, $"there is no card \"{name}\"");

    public Card? FindLeaderCard(Entry entry, string name) =>
        Array.Find(data.sd_Card, card => card.name == name && card.attribute == SoldierKind.Leader) ?? Reject<Card>(entry, $"{name} leads no army. Those who do so only in the stories get a card in NpcLeaders");

    public Card? FindUnitCard(Entry entry, string name) => FindCard(entry, name) is not { } card ? null
        : card.attribute is not (SoldierKind.Leader or SoldierKind.Treasure) ? card : Reject<Card>(entry, $"{name} cannot stand on the board as a unit");

    public EnemyDeck? FindDeck(Entry entry, string name) =>
        Array.Find(data.sd_EnemyDeck, deck => deck.name == name) ?? Reject<EnemyDeck>(entry, $"the computer has no deck \"{name}\"");

    public Stage? FindBattlefield(Entry entry, string name) =>
        Array.Find(data.sd_Stage, stage => stage.name == name) ?? Reject<Stage>(entry, $"there is no battlefield \"{name}\"");

    /// <summary>The same card with other values. Its pictures, its voice and its lines stay those of the original, but nobody can collect it.</summary>
    /// <param name="battle">Number of the stage or puzzle.</param>
    /// <param name="attack">Null for the card's own.</param>
    /// <returns>Card id.</returns>
    public int CreateCopy(int original, int battle, int health, int? attack = null)
    {
        var copy = Json.Read<Card>(Json.Write(data.sd_Card.Concat(copies).First(card => card.ID == original)));
        copy.ID = FirstCopy + battle * CopiesPerBattle + copies.Count(card => card.ID / CopiesPerBattle == (FirstCopy / CopiesPerBattle) + battle);
        (copy.hp, copy.atk) = (health, attack ?? copy.atk);
        copy.illust_id = copy.homeview = copy.deck_limit = copy.pack = 0;
        copies.Add(copy);
        return copy.ID;
    }

    public StoryAreaMap? FindPlace(Entry entry, string name) =>
        Array.Find(Places.All, place => place.symbol_name == name) ?? Reject<StoryAreaMap>(entry, $"there is no place \"{name}\" on the map");

    /// <returns>The name of the picture that hangs behind a scene.</returns>
    public string? FindBackdrop(Entry scene) => Backdrops.Find(data, scene.Rest) is not { } picture
        ? Reject<string>(scene, $"there is no place \"{scene.Rest}\" for a scene, only the battlefields and {string.Join(", ", Backdrops.PlaceNames)}")
        : isThorough && picture is not "" && PictureKit.Find(picture) is null ? Reject<string>(scene, $"nobody has painted \"{scene.Rest}\" yet") : picture;

    static int CountRows(string text, float size, FontFace face, float width)
    {
        var room = width * Lettering.GetWidthRatioToReference(face);
        var (rows, row) = (1, "");
        foreach (var word in text.Split(' '))
        {
            var longer = row is "" ? word : $"{row} {word}";
            (rows, row) = Lettering.MeasureWidth(longer, size, face) <= room ? (rows, longer) : (rows + 1, word);
        }
        return rows;
    }

    T? Reject<T>(Entry entry, string problem) where T : class
    {
        Reject(entry, problem);
        return null;
    }
}
