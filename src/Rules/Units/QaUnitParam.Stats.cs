namespace QaGameLib.BattleCore;

public sealed partial class QaUnitParam
{
    /// <summary>The highest attack and health that a unit can show. The stored values may exceed it.</summary>
    public const int MAX_VALUE = 99;

    const int TreasureHealth = 100;

    // The values of a copy, which must not change later.
    ShownValues? shown;

    public int maxhp => sdata.hp;
    public int maxatk => sdata.atk;

    /// <summary>The current cost in points. States can make it negative.</summary>
    public int cost => shown?.Cost ?? sdata.cost + states.Sum(StateId.CostChange);

    public bool rangeUnit => soldier.IsIndirectAttack();

    /// <summary>Without health of its own a unit is dead, even behind a fence.</summary>
    public bool isdead => HPLocal() < 1 && !IsSpell() || destruct || extinction;

    public bool IsAliveOnBoard => status == UNIT_STATUS.FIELD && !isdead;

    public int ATK() => shown?.Attack ?? Math.Clamp(atk + states.Sum(StateId.AttackUp, StateId.AttackDown), 0, MAX_VALUE);

    /// <summary>The attack value of shots. Weather can make it negative, and then a shot doesn't count as a strike.</summary>
    public int IndirectATK() =>
        shown?.Shot ?? (rangeUnit ? Math.Min(MAX_VALUE, ATK() + states.Sum(StateId.FirstArrowDamageChange, StateId.LastArrowDamageChange)) : 0);

    /// <summary>The health without the protection of a fence.</summary>
    public int HPLocal() => shown?.LocalHealth ?? Math.Clamp(hp + states.Sum(StateId.HealthUp, StateId.PermanentHealthUp), 0, MAX_VALUE);

    public int HP()
    {
        if (shown is { } snapshot)
            return snapshot.Health;
        if (IsSpell())
            return TreasureHealth;
        return Saku() && data.board.Index(pos) is { } cell && cell.IsSaku()
            ? Math.Min(MAX_VALUE, HPLocal() + cell.variable)
            : HPLocal();
    }

    public bool Otate() => states.Has(StateId.Otate);
    public bool Chohatsu() => states.Has(StateId.Chohatsu);
    public bool Mahi() => states.Has(StateId.Mahi);
    public bool Hukuhei() => states.Has(StateId.Hukuhei);
    public bool Hunjin() => states.Has(StateId.Hunjin);
    public bool Miryo() => states.Has(StateId.Miryo);
    public bool Keigo() => states.Has(StateId.Keigo);
    public bool HaveSense() => states.Has(StateId.Sense);
    public bool Suigun() => states.Has(StateId.Suigun);
    public bool Enbou() => states.Has(StateId.Enbou);
    public bool Kakuran() => states.Has(StateId.Kakuran);
    public bool Bousou() => states.Has(StateId.Bousou);
    public bool Tougun() => states.Has(StateId.Tougun);
    public bool Kouhi() => states.Has(StateId.Kouhi);
    public bool Sekizyo() => states.Has(StateId.Sekizyo);
    public bool Tokkan() => states.Has(StateId.Tokkan);
    public bool Saku() => states.Has(StateId.Saku);
    public bool IsSpell() => SoldierKind.IsTreasure(soldier.ID);

    /// <summary>Whether the unit can act in the turn in which it is played.</summary>
    public bool CanActImmediately => soldier.ID == SoldierKind.Cavalry;

    public bool IsActiveAction() => actCnt != 0 || atkCnt != 0 || indirectAtkCnt != 0;

    /// <summary>Whether the unit has first strike against this opponent.</summary>
    public bool Sense(QaUnitParam? target) =>
        target != null && (HaveSense() || soldier.ID == SoldierKind.Spears && SoldierKind.IsMounted(target.soldier.ID));

    internal bool CannotStrike => Mahi() || Sekizyo();

    /// <summary>The attack value in a melee; -1 if a state keeps the unit from striking.</summary>
    internal int StrikeStrength() => CannotStrike ? -1 : ATK();

    readonly record struct ShownValues(int Attack, int Shot, int LocalHealth, int Health, int Cost);
}
