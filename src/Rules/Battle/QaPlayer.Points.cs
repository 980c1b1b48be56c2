namespace QaGameLib.BattleCore;

public sealed partial class QaPlayer
{
    const int RegularPointLimit = 10;

    /// <summary>The number of regular points this turn.</summary>
    public int maxpp { get; private set; }

    /// <summary>The slots to lock and the points to add when the side's next turn starts.</summary>
    public int lockpp { get; set; }
    public int bonuspp { get; set; }

    /// <summary>The twelve slots of the gauge, each a <see cref="PointSlot"/>.</summary>
    public byte[] app { get; } = new byte[12];

    /// <summary>The points that the side can spend now.</summary>
    public int pp
    {
        get
        {
            var usable = 0;
            foreach (var slot in app)
                if (IsUsable(slot))
                    usable++;
            return usable;
        }
    }

    /// <summary>Adds bonus points, up to the number of empty or used slots.</summary>
    public void AddPP(int pluspp)
    {
        if (pluspp <= 0)
            return;
        for (var i = 0; i < app.Length && pluspp > 0; i++)
        {
            if (app[i] > (byte)PointSlot.Used)
                continue;
            app[i] = (byte)PointSlot.Bonus;
            pluspp--;
        }
        ReportPoints(TL_Type.PP_UP);
    }

    /// <summary>Uses points from the end of the gauge, so bonus points first.</summary>
    public void UsePP(int cost)
    {
        if (cost < 1 || pp < cost)
            return;
        for (var i = app.Length - 1; cost > 0; i--)
        {
            if (!IsUsable(app[i]))
                continue;
            app[i] = (byte)PointSlot.Used;
            cost--;
        }
        ReportPoints(TL_Type.PP_DOWN);
    }

    void RefillPoints(int regularPoints)
    {
        maxpp = Math.Min(regularPoints, RegularPointLimit);
        app.AsSpan().Clear();
        app.AsSpan(0, maxpp).Fill((byte)PointSlot.Usable);
        ReportPoints(TL_Type.PP_UP);
        if (lockpp >= 1)
        {
            app.AsSpan(0, Math.Min(lockpp, app.Length)).Fill((byte)PointSlot.Locked);
            ReportPoints(TL_Type.PP_DOWN);
            lockpp = 0;
        }
        AddPP(data.board.BonusPP(actor, frontLine));
        AddPP(bonuspp);
        bonuspp = 0;
        AddPP(board.Sum(unit => unit.states.Sum(StateId.PointsPerTurn)));
    }

    void ReportPoints(TL_Type type) =>
        manager.AddTL(new(type) { user = actor, what = maxpp, pp = [.. app] });

    static bool IsUsable(byte slot) => slot >= (byte)PointSlot.Usable;
}
