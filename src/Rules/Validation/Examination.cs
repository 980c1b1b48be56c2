namespace QaGameLib.BattleCore;

/// <summary>The master data being checked, and the errors found so far.</summary>
sealed class Examination(DATAPOOL pool) : IStaticDataPool
{
    static readonly string[] Telling = ["name", "title", "description", "deck_name", "text_id"];

    readonly OrderedDictionary<string, int> mistakes = [];

    public DATAPOOL SD => pool;
    public SDataPool Master { get; } = SDataPool.Of(pool);
    public IReadOnlyList<string> Mistakes => [.. mistakes.Keys];

    /// <summary>Records an error if the condition doesn't hold. The record's name is the subject of the sentence.</summary>
    public void Expect(bool holds, IStaticData record, string otherwise)
    {
        if (!holds)
            Reject(record, otherwise);
    }

    public void Reject(IStaticData record, string mistake) => Note($"{Name(record)} {mistake}.");

    public void ExpectRow(object? row, IStaticData record, string table, int id) =>
        Expect(row != null, record, $"names {table} {id}, which does not exist");

    public void Note(string sentence) => mistakes.TryAdd(sentence, 0);

    public static int Id(IStaticData record) => (int)record.GetType().GetField("ID")!.GetValue(record)!;

    /// <summary>The record's name or text, which helps to find it in the source; empty if it has none.</summary>
    public static string Words(IStaticData record) => Telling.Select(field => record.GetType().GetField(field)?.GetValue(record))
        .OfType<string>().FirstOrDefault(words => words.Length > 0, "");

    static string Name(IStaticData record) => $"{record.GetType().Name} {Id(record)}{(Words(record) is { Length: > 0 } words ? $" ({words})" : "")}";
}
