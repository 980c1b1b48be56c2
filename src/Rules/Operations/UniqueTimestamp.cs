namespace QaGameLib.BattleCore;

/// <summary>Timestamps that are unique within the process, in ticks of the UTC clock.</summary>
static class UniqueTimestamp
{
    static long last;

    public static long Next()
    {
        while (true)
        {
            var before = Volatile.Read(ref last);
            var next = Math.Max(DateTime.UtcNow.Ticks, before + 1);
            if (Interlocked.CompareExchange(ref last, next, before) == before)
                return next;
        }
    }
}
