namespace QaGameLib.BattleCore;

/// <summary>Master data under examination, and the mistakes found so far.</summary>
sealed class Examination(DATAPOOL pool) : IStaticDataPool
{
    readonly OrderedDictionary<string, int> mistakes = [];

    public DATAPOOL SD => pool;
    public SDataPool Master { get; } = SDataPool.Of(pool);
    public IReadOnlyList<string> Mistakes => [.. mistakes.Keys];

    /// <summary>Notes a mistake unless the condition holds. The record is the subject of the sentence.</summary>
    public void Expect(bool holds, IStaticData record, string otherwise)
    {
        if (!holds)
            Reject(record, otherwise);
    }

    public void Reject(IStaticData record, string mistake) => Note($"{Name(record)} {mistake}.");

    public void ExpectRow(object? row, IStaticData record, string table, int id) =>
        Expect(row != null, record, $"names the {table} {id}, which does not exist");

    public void Note(string sentence) => mistakes.TryAdd(sentence, 0);

    public static int Id(IStaticData record) => (int)record.GetType().GetField("ID")!.GetValue(record)!;

    static string Name(IStaticData record)
    {
        var name = record.GetType().GetField("name")?.GetValue(record) as string;
        return $"{record.GetType().Name} {Id(record)}{(string.IsNullOrEmpty(name) ? "" : $" ({name})")}";
    }
}
