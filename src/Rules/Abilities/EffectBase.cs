namespace QaGameLib.BattleCore;

/// <summary>Something that an ability does. There is one small class for each kind; <see cref="EffectFactory"/> lists them.</summary>
public abstract class EffectBase
{
    /// <summary>The record in force. Some effects turn into others while they run.</summary>
    public AbilityEffect effect { get; private set; } = null!;
    public QaAbilityBase abiBase { get; private set; } = null!;

    /// <summary>The block that the effect belongs to.</summary>
    public QaAbilityEffects target { get; private set; } = null!;
    public int startId { get; private set; }

    public QaGameManager manager => abiBase.manager;
    public QaUnitParam user => abiBase.user;

    protected ManageData data => manager.data;
    protected SDataPool master => abiBase.master;

    /// <summary>The user's side at this moment, and the other one.</summary>
    protected QaPlayer own => data.players[user.owner];
    protected QaPlayer other => data.players[user.owner.Reverse()];

    public void Init(AbilityEffect record, QaAbilityEffects block)
    {
        TurnInto(record);
        target = block;
        abiBase = block.abiBase;
    }

    /// <summary>Goes on with the values of another record.</summary>
    internal void TurnInto(AbilityEffect record)
    {
        effect = record;
        startId = record.ID;
    }

    public abstract void Excute();

    /// <summary>Does to the draft of a target what it will surely have done to the target, as far as a fight asks for it.</summary>
    internal virtual void Foretell(Draft draft)
    {
    }

    /// <summary>Whether its targets surely cannot act for a while.</summary>
    internal virtual bool Holds => false;

    /// <summary>How many cards it surely adds to the deck of the user's side, or takes from it.</summary>
    internal virtual int OwnDeckGrowth => 0;

    /// <summary>The records that help to understand the effect: a state that it gives, a card that it makes.</summary>
    public virtual IEnumerable<IStaticData> Dependency() => [];

    /// <summary>A parameter of the effect; what each one means is up to the kind.</summary>
    protected int Value(int index) => index < effect.value.Length ? effect.value[index] : 0;

    protected QaUnitParam[] Targets() => abiBase.EffectTargets();

    /// <summary>Leaves out those that an earlier effect has sent to a hand.</summary>
    protected QaUnitParam[] TargetsOnBoard() => Array.FindAll(Targets(), unit => unit.status == UNIT_STATUS.FIELD);

    protected void Report(params IEnumerable<QaValue> values) => Report(TL_Type.ABILITY, effect.ID, values);

    protected void Report(TL_Type type, int what, params IEnumerable<QaValue> values) =>
        manager.AddTL(new(type) { user = user.owner, what = what, values = [.. values] });

    protected static IEnumerable<QaValue> Live(IEnumerable<QaUnitParam> units) => units.Select(unit => new QaValue(unit));

    protected static IEnumerable<QaValue> Snapshots(IEnumerable<QaUnitParam> units) => units.Select(unit => new QaValue(unit.Copy()));

    /// <summary>A loss with the unit as it stands after it: whoever dies of it is still shown when he is hit.</summary>
    protected static QaValue Loss(QaUnitParam unit, int damage) => new(unit.Copy()) { hpDown = damage };

    /// <summary>
    /// Hurts each target, or its guard. Lists everybody who was hurt once, with all the damage that it took, in the
    /// order in which they were first hit.
    /// </summary>
    protected static OrderedDictionary<QaUnitParam, int> GetTargetDamages(IEnumerable<QaUnitParam> targets, int damage)
    {
        var damages = new OrderedDictionary<QaUnitParam, int>();
        foreach (var unit in targets)
        {
            var hurt = unit.GetDamageUnit();
            damages[hurt] = damages.GetValueOrDefault(hurt) + hurt.Damage(damage);
        }
        return damages;
    }

    /// <summary>The units of the user's side on the board that are of this soldier type.</summary>
    protected int CountOwn(int soldierType) => own.board.Count(unit => unit.soldier.ID == soldierType);

    /// <summary>Makes a card for the user's side and puts it on one of its free cells.</summary>
    protected void Summon(int cardId) => own.RandomPutBoard(data.CreateCard(cardId, user.owner), own.PutSpaces());

    /// <summary>Gives a unit a state. Whoever changes sides by it may stand on the far edge now.</summary>
    protected static void Give(QaUnitParam unit, int state, int turns, int uses, int value)
    {
        var side = unit.owner;
        unit.AddState(state, turns, uses, value);
        if (unit.owner != side)
            unit.Bounce();
    }

    /// <summary>The cells of a pattern around the user where its side sees nobody.</summary>
    protected IEnumerable<Position> FreeAroundUser(Position[]? pattern)
    {
        Position[] cells = [.. data.board.Around(user.pos, pattern, user.owner)];
        return cells.Where(cell => data.BoardCard(user.owner).Unit(cell.x, cell.y) == null);
    }

    /// <summary>Brings a card from deck or trash to its side's hand, or to the trash when the hand is full.</summary>
    protected void TakeToHand(QaUnitParam card)
    {
        card.status = data.players[card.owner].hand.Length < QaPlayer.HandLimit ? UNIT_STATUS.HAND : UNIT_STATUS.DESTROY;
        Report(TL_Type.CARD_DRAW, effect.ID, Live([card]));
    }

    protected static void CheckDead(IEnumerable<QaUnitParam> units)
    {
        foreach (var unit in units)
            unit.DeadTimeline(true);
    }

    protected IEnumerable<IStaticData> Cards(params int[] ids) => ids.Select(master.Card).OfType<Card>();

    protected IEnumerable<IStaticData> States(params int[] ids) => ids.Select(master.State).OfType<AbilityContents>();
}
