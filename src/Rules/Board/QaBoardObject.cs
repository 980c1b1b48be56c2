using System.Text;

namespace QaGameLib.BattleCore;

/// <summary>The ground of one cell: plain, terrain, a fence or a fire.</summary>
public sealed class QaBoardObject
{
    const int Plain = 0;
    const int FireEffect = 1, HoldingEffect = 2, FenceEffect = 3;
    const int BothSides = 2;

    // Durations from this number on are permanent.
    const int Permanent = 99;
    const int MaxFireTurns = 10;

    readonly QaGameManager manager;

    public QaBoardObject(QaGameManager manager, int id, int x, int y, int uid)
    {
        this.manager = manager;
        this.uid = uid;
        pos = new(x, y);
        sdata = Find(id);
        turn = maxturn = variable = Permanent;
    }

    public BoardObject sdata { get; private set; }
    public Position pos { get; }

    /// <summary>The cell's index on the board.</summary>
    public int uid { get; }

    /// <summary>The remaining duration in turn ends, and the original one.</summary>
    public int turn { get; private set; }
    public int maxturn { get; private set; }

    /// <summary>The remaining strength of a fence.</summary>
    public int variable { get; private set; }

    /// <summary>The side that placed the object.</summary>
    public Actor owner { get; private set; } = Actor.NONE;

    ManageData data => manager.data;

    public bool IsMove(Actor side) => sdata.move == 1 && (sdata.player == BothSides || sdata.player == (int)side);

    /// <summary>Whether an effect may replace the ground.</summary>
    public bool IsOverride() => sdata.ride == 1;
    public bool IsSaku() => sdata.effect == FenceEffect;
    public bool IsEnemySaku(Actor side) => IsSaku() && owner != side;
    public bool IsKakei() => sdata.effect == FireEffect;

    /// <summary>Whether the unit can't act if it starts its turn here.</summary>
    public bool PreventsAction(QaUnitParam unit) => sdata.effect == HoldingEffect && !unit.Suigun();

    /// <summary>Some kinds of ground keep the unit on them from acting.</summary>
    public void TurnStart()
    {
        if (sdata.effect != HoldingEffect || data.currentPlayer.board.Unit(pos.x, pos.y) is not { } unit || unit.Suigun())
            return;
        unit.actCnt = 0;
        manager.AddTL(new(TL_Type.ABILITY) { user = data.turnPlayer, values = [new(unit)] });
    }

    public void TurnEnd()
    {
        if (sdata.effect is FireEffect or HoldingEffect && data.FindCard(pos) is { } unit)
            DamageUnit(unit);
        CountDown();
    }

    /// <summary>Replaces the ground, if that is allowed.</summary>
    public void Update(int id, int turns, int durability, Actor side)
    {
        if (!IsOverride())
            return;
        sdata = Find(id);
        turn = maxturn = Math.Clamp(turns, 0, byte.MaxValue);
        variable = Math.Clamp(durability, 0, sbyte.MaxValue);
        owner = side;
        ReportTurns(maxturn);
        if (data.FindCard(pos) is { } unit)
            UnitOnSaku(unit);
    }

    /// <summary>Applies the fence to a unit that has come here: an enemy destroys it, a unit of its own side takes cover.</summary>
    public void UnitOnSaku(QaUnitParam card)
    {
        BreakSaku(card.owner);
        if (IsSaku())
        {
            card.AddState(StateId.Saku, Permanent, Permanent, 3);
            card.DebugAddStateLog(StateId.Saku);
        }
        else
        {
            card.StateDelete(StateId.Saku, true);
        }
    }

    public void BreakSaku(Actor side)
    {
        if (IsEnemySaku(side))
            Clear();
    }

    /// <summary>Damages the fence. Returns the damage that it doesn't absorb.</summary>
    public int Damage(int damage)
    {
        if (!IsSaku())
            return damage;
        var left = variable - damage;
        variable = Math.Max(left, sbyte.MinValue);
        if (left <= 0)
            Clear();
        return Math.Max(0, -left);
    }

    public override string ToString() => $"[{pos},id=={sdata.ID}";

    public void Hash(StringBuilder text) =>
        text.Append(uid).Append(variable).Append(maxturn).Append(turn).Append(pos.x).Append(pos.y);

    void DamageUnit(QaUnitParam unit)
    {
        if (!IsKakei() && unit.Suigun())
            return;
        var row = manager.master.FireDamageRow(Math.Min(MaxFireTurns, turn)) ?? [];
        var strength = row.ElementAtOrDefault(sdata.damage);
        if (strength == 0) // ground without damage must not use up a shield
            return;
        var damagedUnit = unit.GetDamageUnit();
        var damage = damagedUnit.Damage(strength, IsKakei() ? QaUnitParam.FireDamage : QaUnitParam.NormalDamage);
        manager.AddTL(new(TL_Type.MASS_EFFECT)
        {
            user = data.turnPlayer,
            what = sdata.ID,
            values = [new(damagedUnit.Copy()) { hpDown = damage }],
        });
        data.LeaderDead();
        damagedUnit.DeadTimeline(true);
    }

    void CountDown()
    {
        if (turn is 0 or >= Permanent)
            return;
        turn--;
        // Fires change their look halfway through.
        if (turn == maxturn / 2)
            ReportTurns(turn);
        if (turn == 0)
            Clear();
    }

    void Clear() => Update(Plain, Permanent, Permanent, Actor.NONE);

    void ReportTurns(int turns) =>
        manager.AddTL(new(TL_Type.MASS_UPDATE) { user = Actor.PLAYER, what = turns, values = [new() { mass = this }] });

    BoardObject Find(int id) => manager.master.BoardObject(id)
        ?? throw new InvalidDataException($"A cell of the board names object {id}, which does not exist.");
}
