using System.Collections.Frozen;
using System.Runtime.CompilerServices;

namespace QaGameLib.BattleCore;

/// <summary>
/// Master data prepared for the rules: every table is indexed by id, and cell patterns are precomputed. It is built once per pool and shared by all
/// battles, so a pool must not change after its first battle.
/// </summary>
public sealed class SDataPool
{
    static readonly ConditionalWeakTable<DATAPOOL, SDataPool> Cache = [];

    readonly FrozenDictionary<int, Card> cards;
    readonly FrozenDictionary<int, SoldierType> soldiers;
    readonly FrozenDictionary<int, Ability> abilities;
    readonly FrozenDictionary<int, AbilityEffect> effects;
    readonly FrozenDictionary<int, AbilityTarget> targets;
    readonly FrozenDictionary<int, AbilityContents> states;
    readonly FrozenDictionary<int, Position[]> patterns;
    readonly FrozenDictionary<int, Formation> formations;
    readonly FrozenDictionary<int, BoardObject> boardObjects;
    readonly FrozenDictionary<int, int[]> fireDamage;
    readonly FrozenDictionary<int, int[]> soldierFilters;
    readonly FrozenDictionary<int, int[]> stateFilters;
    readonly FrozenDictionary<int, int[]> summonLists;
    readonly FrozenDictionary<int, Position[]> moves;
    readonly FrozenDictionary<int, Position[]> shots;
    readonly ILookup<int, FormationShape> shapes;

    SDataPool(DATAPOOL pool)
    {
        ROOT = pool;
        cards = ById(pool.sd_Card, row => row.ID);
        soldiers = ById(pool.sd_SoldierType, row => row.ID);
        abilities = ById(pool.sd_Ability, row => row.ID);
        effects = ById(pool.sd_AbilityEffect, row => row.ID);
        targets = ById(pool.sd_AbilityTarget, row => row.ID);
        states = ById(pool.sd_AbilityContents, row => row.ID);
        patterns = ById(pool.sd_AbilityPos, row => row.ID, row => row.pos.Select(cell => new Position(cell.x, cell.y)).ToArray());
        formations = ById(pool.sd_Formation, row => row.ID);
        boardObjects = ById(pool.sd_BoardObject, row => row.ID);
        fireDamage = ById(pool.sd_FireTable, row => row.ID, row => row.damage);
        soldierFilters = ById(pool.sd_SoldierFilter, row => row.ID, row => row.sol);
        stateFilters = ById(pool.sd_StateFilter, row => row.ID, row => row.st);
        summonLists = ById(pool.sd_SummonData, row => row.ID, row => row.card);
        moves = Offsets(pool.sd_BattleRuleMove, row => row.type, StaticdataExtensions.MoveRange);
        shots = Offsets(pool.sd_BattleRuleRangeAttack, row => row.type, StaticdataExtensions.IndirectRange);
        shapes = pool.sd_FormationPos.ToLookup(
            row => row.fposID,
            row => new FormationShape(row.ID, row.pos.Select(cell => new Position(cell.x, cell.y)).ToArray()));
    }

    public static SDataPool Of(DATAPOOL pool) => Cache.GetValue(pool, static pool => new SDataPool(pool));

    public DATAPOOL ROOT { get; }

    public Card? Card(int id) => cards.GetValueOrDefault(id);
    public SoldierType? Soldier(int id) => soldiers.GetValueOrDefault(id);
    public Ability? Ability(int id) => abilities.GetValueOrDefault(id);
    public AbilityEffect? Effect(int id) => effects.GetValueOrDefault(id);
    public AbilityTarget? Target(int id) => targets.GetValueOrDefault(id);
    public AbilityContents? State(int id) => states.GetValueOrDefault(id);
    public Formation? Formation(int id) => formations.GetValueOrDefault(id);
    public BoardObject? BoardObject(int id) => boardObjects.GetValueOrDefault(id);

    /// <summary>The cell offsets of an <see cref="AbilityPos"/> record.</summary>
    public Position[]? Pattern(int id) => patterns.GetValueOrDefault(id);

    /// <summary>The damage columns for a burning cell with this many turns left.</summary>
    public int[]? FireDamageRow(int turnsLeft) => fireDamage.GetValueOrDefault(turnsLeft);

    public bool IsInSoldierFilter(int filter, int soldierType) =>
        soldierFilters.TryGetValue(filter, out var types) && types.Contains(soldierType);

    public int[] StateFilter(int id) => stateFilters.GetValueOrDefault(id) ?? [];

    public int[] SummonList(int id) => summonLists.GetValueOrDefault(id) ?? [];

    public Position[] MoveOffsets(int soldierType) => moves.GetValueOrDefault(soldierType) ?? [];

    public Position[] ShotOffsets(int soldierType) => shots.GetValueOrDefault(soldierType) ?? [];

    internal IEnumerable<FormationShape> Shapes(int group) => shapes[group];

    static FrozenDictionary<int, T> ById<T>(T[] rows, Func<T, int> id) => ById(rows, id, row => row);

    // If an id occurs twice, the first row counts, as everywhere in the master data.
    static FrozenDictionary<int, TValue> ById<T, TValue>(T[] rows, Func<T, int> id, Func<T, TValue> value) =>
        rows.DistinctBy(id).ToFrozenDictionary(id, value);

    static FrozenDictionary<int, Position[]> Offsets<T>(T[] rows, Func<T, int> type, Func<IEnumerable<T>, int, Position[]> range) =>
        rows.Select(type).Distinct().ToFrozenDictionary(id => id, id => range(rows, id));
}

/// <summary>One placement for a formation, as offsets from the card that calls it.</summary>
sealed record FormationShape(int Id, Position[] Offsets);
