using System.Globalization;
using Morvesk.Content.Data.War;
using Morvesk.Content.Story.Script;
using staticdata;

namespace Morvesk.Content.Story.Puzzles;

/// <summary>All puzzles as they are written in this folder, in order of difficulty.</summary>
public sealed class PuzzleBook
{
    readonly ScriptContext context;
    readonly List<Puzzle> puzzles = [];
    readonly List<TsumeSyogi> records = [];

    PuzzleBook(DATAPOOL data, IEnumerable<(string File, string Text)> files)
    {
        context = new(data, isThorough: false);
        foreach (var (file, text) in files)
            ReadPage(Entry.Read(file, text));
    }

    public IReadOnlyList<Puzzle> Puzzles => puzzles;

    /// <param name="number">setting_id of TsumeSyogi.</param>
    public Puzzle? Find(int number) => puzzles.Find(puzzle => puzzle.Number == number);

    /// <summary>Each mistake with the file and the line where it is.</summary>
    public IReadOnlyList<string> Mistakes => context.Mistakes;

    /// <param name="data">Must contain the cards.</param>
    public static PuzzleBook Read(DATAPOOL data) => new(data, EmbeddedTexts.In("Puzzles"));

    public static PuzzleBook Read(DATAPOOL data, string text) => new(data, [("puzzles.txt", text)]);

    public static void Fill(DATAPOOL pool)
    {
        var book = Read(pool);
        pool.sd_TsumeSyogi = [.. book.records];
        pool.sd_GameRule = [.. pool.sd_GameRule, .. book.puzzles.Select(puzzle => TurnRules.ForPuzzle(puzzle.Number, puzzle.Points, puzzle.HandSize, puzzle.Formations))];
        pool.sd_Card = [.. pool.sd_Card, .. book.context.Copies];
    }

    /// <summary>A page holds the puzzles of one difficulty, which all give the same reward.</summary>
    void ReadPage(List<Entry> page)
    {
        if (page is not [{ Keyword: "difficulty" } level, { Keyword: "gives" } gives, .. var entries] || !int.TryParse(level.Rest, NumberStyles.None, CultureInfo.InvariantCulture, out var difficulty))
        {
            context.Reject(page[0], "a page of puzzles begins with \"difficulty 1\", then \"gives 100 copper\"");
            return;
        }
        var reward = new RewardReader(context).Read(gives);
        foreach (var entry in entries)
        {
            if (new PuzzleReader(context).Read(entry) is not { } puzzle)
                continue;
            if (puzzles.Exists(other => other.Number == puzzle.Number))
                context.Reject(entry, $"there is another puzzle {puzzle.Number}");
            puzzles.Add(puzzle);
            records.Add(new()
            {
                ID = puzzle.Number, setting_id = puzzle.Number, priority = puzzle.Number, menu_title = puzzle.Name, title = puzzle.Name, turn = 1,
                difficulty = difficulty, difficulty_icon = difficulty, flag_open = 1, item_type = reward.Types, item_id = reward.Ids, item_num = reward.Numbers,
            });
        }
    }
}
