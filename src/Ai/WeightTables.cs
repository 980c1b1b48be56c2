using System.Collections.Concurrent;
using System.Collections.Frozen;
using System.Runtime.CompilerServices;

namespace QaGameAI;

/// <summary>The weights of one pool of master data, by their group and the soldier type that they are for.</summary>
sealed class WeightTables
{
    static readonly ConditionalWeakTable<SDataPool, WeightTables> Cache = [];

    readonly FrozenDictionary<(int Group, int SoldierType), Valuemap> hand, board;
    readonly ConcurrentDictionary<string, bool> reported = [];

    WeightTables(SDataPool master)
    {
        // The first row counts, as in every look-up of master data.
        hand = master.ROOT.sd_AIConfigHand.DistinctBy(row => (row.group, row.attribute))
            .ToFrozenDictionary(row => (row.group, row.attribute), row => new Valuemap(row));
        board = master.ROOT.sd_AIConfigboard.DistinctBy(row => (row.group, row.attribute))
            .ToFrozenDictionary(row => (row.group, row.attribute), row => new Valuemap(row));
    }

    public static WeightTables Of(SDataPool master) => Cache.GetValue(master, static master => new(master));

    public Valuemap? FindForHand(int group, QaUnitParam card, Action<string>? log) => Find(hand, nameof(AIConfigHand), group, card, log);

    public Valuemap? FindForBoard(int group, QaUnitParam unit, Action<string>? log) => Find(board, nameof(AIConfigboard), group, unit, log);

    /// <summary>Reports a fault in the master data, but only once, however many battles it affects.</summary>
    public void Report(string problem, Action<string>? log)
    {
        if (log != null && reported.TryAdd(problem, true))
            log(problem);
    }

    Valuemap? Find(FrozenDictionary<(int, int), Valuemap> table, string name, int group, QaUnitParam card, Action<string>? log)
    {
        var weights = table.GetValueOrDefault((group, card.sdata.attribute));
        if (weights == null)
            Report($"{name} has no row for the group {group} and the soldier type {card.sdata.attribute}: the computer leaves such cards alone.", log);
        return weights;
    }
}
