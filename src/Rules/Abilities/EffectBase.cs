namespace QaGameLib.BattleCore;

/// <summary>One effect of an ability. Each kind has its own small class, listed in <see cref="EffectFactory"/>.</summary>
public abstract class EffectBase
{
    /// <summary>The current record. Some effects switch to another one when they run.</summary>
    public AbilityEffect effect { get; private set; } = null!;
    public QaAbilityBase abiBase { get; private set; } = null!;

    /// <summary>The block that the effect belongs to.</summary>
    public QaAbilityEffects target { get; private set; } = null!;
    public int startId { get; private set; }

    public QaGameManager manager => abiBase.manager;
    public QaUnitParam user => abiBase.user;

    protected ManageData data => manager.data;
    protected SDataPool master => abiBase.master;

    /// <summary>The side that the user is on now, and its opponent.</summary>
    protected QaPlayer own => data.players[user.owner];
    protected QaPlayer other => data.players[user.owner.Reverse()];

    public void Init(AbilityEffect record, QaAbilityEffects block)
    {
        SwitchTo(record);
        target = block;
        abiBase = block.abiBase;
    }

    /// <summary>Continues with the values of another record.</summary>
    internal void SwitchTo(AbilityEffect record)
    {
        effect = record;
        startId = record.ID;
    }

    public abstract void Excute();

    /// <summary>Applies the effect to a target's forecast, if its result is certain and matters to a fight.</summary>
    internal virtual void Simulate(ForecastUnit forecast)
    {
    }

    /// <summary>Whether the effect is certain to keep its targets from acting for a while.</summary>
    internal virtual bool PreventsAction => false;

    /// <summary>By how many cards the effect is certain to change the deck of the user's side.</summary>
    internal virtual int DeckSizeChange => 0;

    /// <summary>The records that explain the effect, such as a state that it gives or a card that it creates.</summary>
    public virtual IEnumerable<IStaticData> Dependency() => [];

    /// <summary>A parameter of the effect. Its meaning depends on the kind.</summary>
    protected int Value(int index) => index < effect.value.Length ? effect.value[index] : 0;

    protected QaUnitParam[] Targets() => abiBase.EffectTargets();

    /// <summary>Excludes targets that an earlier effect sent to a hand.</summary>
    protected QaUnitParam[] TargetsOnBoard() => Array.FindAll(Targets(), unit => unit.status == UNIT_STATUS.FIELD);

    protected void Report(params IEnumerable<QaValue> values) => Report(TL_Type.ABILITY, effect.ID, values);

    protected void Report(TL_Type type, int what, params IEnumerable<QaValue> values) =>
        manager.AddTL(new(type) { user = user.owner, what = what, values = [.. values] });

    protected static IEnumerable<QaValue> ToValues(IEnumerable<QaUnitParam> units) => units.Select(unit => new QaValue(unit));

    protected static IEnumerable<QaValue> ToSnapshots(IEnumerable<QaUnitParam> units) => units.Select(unit => new QaValue(unit.Copy()));

    /// <summary>A loss of health, with a copy of the unit, so that a dying one is also shown being hit.</summary>
    protected static QaValue ToDamageValue(QaUnitParam unit, int damage) => new(unit.Copy()) { hpDown = damage };

    /// <summary>Damages each target, or its guard. Returns each damaged unit once with its total damage, in the order in which they were first hit.</summary>
    protected static OrderedDictionary<QaUnitParam, int> GetTargetDamages(IEnumerable<QaUnitParam> targets, int damage)
    {
        var damageByUnit = new OrderedDictionary<QaUnitParam, int>();
        foreach (var unit in targets)
        {
            var damagedUnit = unit.GetDamageUnit();
            damageByUnit[damagedUnit] = damageByUnit.GetValueOrDefault(damagedUnit) + damagedUnit.Damage(damage);
        }
        return damageByUnit;
    }

    /// <summary>Counts the units of this soldier type that the user's side has on the board.</summary>
    protected int CountOwnUnits(int soldierType) => own.board.Count(unit => unit.soldier.ID == soldierType);

    /// <summary>Creates a card for the user's side on one of its free cells.</summary>
    protected void SummonOnRandomCell(int cardId) => own.RandomPutBoard(data.CreateCard(cardId, user.owner), own.PutSpaces());

    /// <summary>Gives a unit a state. If that makes it change sides, it may now be on its far edge.</summary>
    protected static void GiveState(QaUnitParam unit, int state, int turns, int uses, int value)
    {
        var side = unit.owner;
        unit.AddState(state, turns, uses, value);
        if (unit.owner != side)
            unit.Bounce();
    }

    /// <summary>The cells of a pattern around the user that look free to its side, even off the board. Without a pattern there are none.</summary>
    protected IEnumerable<Position> GetVisiblyFreeCells(Position[]? pattern)
    {
        Position[] cells = [.. data.board.GetPatternCells(user.pos, pattern, user.owner)];
        return cells.Where(cell => data.BoardCard(user.owner).Unit(cell.x, cell.y) == null);
    }

    /// <summary>Moves a card from the deck or trash to its side's hand, or to the trash if the hand is full.</summary>
    protected void DrawToHand(QaUnitParam card)
    {
        card.status = data.players[card.owner].hand.Length < QaPlayer.HandLimit ? UNIT_STATUS.HAND : UNIT_STATUS.DESTROY;
        Report(TL_Type.CARD_DRAW, effect.ID, ToValues([card]));
    }

    /// <summary>Removes the units that have died, and triggers the abilities of hurt survivors. Must be called after dealing damage.</summary>
    protected static void CheckDeaths(IEnumerable<QaUnitParam> units)
    {
        foreach (var unit in units)
            unit.DeadTimeline(true);
    }

    protected IEnumerable<IStaticData> Cards(params int[] ids) => ids.Select(master.Card).OfType<Card>();

    protected IEnumerable<IStaticData> States(params int[] ids) => ids.Select(master.State).OfType<AbilityContents>();
}
