namespace QaGameLib.BattleCore;

/// <summary>The master data being checked, and the errors found so far.</summary>
sealed class ValidationContext(DATAPOOL pool) : IStaticDataPool
{
    static readonly string[] TextFields = ["name", "title", "description", "deck_name", "text_id"];

    readonly OrderedDictionary<string, int> errors = [];

    public DATAPOOL SD => pool;
    public SDataPool Master { get; } = SDataPool.Of(pool);
    public IReadOnlyList<string> Errors => [.. errors.Keys];

    /// <summary>Records an error if the condition doesn't hold. The message completes a sentence that begins with the record's name.</summary>
    public void Expect(bool condition, IStaticData record, string message)
    {
        if (!condition)
            Reject(record, message);
    }

    public void Reject(IStaticData record, string message) => AddError($"{Name(record)} {message}.");

    public void ExpectRow(object? row, IStaticData record, string table, int id) =>
        Expect(row != null, record, $"names {table} {id}, which does not exist");

    public void AddError(string message) => errors.TryAdd(message, 0);

    public static int GetId(IStaticData record) => (int)record.GetType().GetField("ID")!.GetValue(record)!;

    /// <summary>The record's name or text, which helps to find it in the source; empty if it has none.</summary>
    public static string GetText(IStaticData record) => TextFields.Select(field => record.GetType().GetField(field)?.GetValue(record))
        .OfType<string>().FirstOrDefault(text => text.Length > 0, "");

    static string Name(IStaticData record) => $"{record.GetType().Name} {GetId(record)}{(GetText(record) is { Length: > 0 } text ? $" ({text})" : "")}";
}
