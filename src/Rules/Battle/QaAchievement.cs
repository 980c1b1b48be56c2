using System.Reflection;

namespace QaGameLib.BattleCore;

/// <summary>One side's mission counts, under the names that the report uses.</summary>
public sealed class QaAchievement
{
    public short d;
    public short c1, c2, c3, c4, c5, c6, c7, c8;
    public short ld;
    public short t;
    public short f;

    static readonly Dictionary<string, FieldInfo> counters = typeof(QaAchievement).GetFields().ToDictionary(field => field.Name);

    /// <summary>The names of all counts that missions can use.</summary>
    public static IEnumerable<string> Counters => counters.Keys;

    public int this[string counter] => (short)counters[counter].GetValue(this)!;

    internal void Add(DEF_ACHIEVE kind, int count)
    {
        switch (kind)
        {
            case DEF_ACHIEVE.DEAD: Add(ref d); break;
            case DEF_ACHIEVE.COST1: Add(ref c1); break;
            case DEF_ACHIEVE.COST2: Add(ref c2); break;
            case DEF_ACHIEVE.COST3: Add(ref c3); break;
            case DEF_ACHIEVE.COST4: Add(ref c4); break;
            case DEF_ACHIEVE.COST5: Add(ref c5); break;
            case DEF_ACHIEVE.COST6: Add(ref c6); break;
            case DEF_ACHIEVE.COST7: Add(ref c7); break;
            case DEF_ACHIEVE.COST8: Add(ref c8); break;
            case DEF_ACHIEVE.LEADER_DAMAGE: Add(ref ld); break;
            case DEF_ACHIEVE.TREASURE: Add(ref t); break;
            case DEF_ACHIEVE.FORMATION: Add(ref f); break;
        }

        void Add(ref short counter) => counter = (short)(counter + count);
    }
}
