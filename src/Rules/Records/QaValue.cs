using System.Text;

namespace QaGameLib.BattleCore;

/// <summary>A unit, a cell or an amount that a timeline record speaks of.</summary>
public sealed class QaValue
{
    /// <summary>A snapshot of the moment, or the live unit where the reader wants its latest state.</summary>
    public QaUnitParam? units;
    public int? hpDown;
    public int? hpUp;
    public int? atkDown;
    public int? atkUp;

    /// <summary>Where the unit goes.</summary>
    public Position? move;
    public QaBoardObject? mass;

    public QaValue()
    {
    }

    public QaValue(QaUnitParam? unit) => units = unit;

    public override string ToString()
    {
        var text = new StringBuilder("[");
        Append(" units=", units);
        Append(", damage= ", hpDown);
        Append(", heal=", hpUp);
        Append(", move=", move);
        Append(", atkdown=", atkDown);
        Append(", atkup=", atkUp);
        Append(", mass=", mass);
        return text.Append(']').ToString();

        void Append(string label, object? part)
        {
            if (part != null)
                text.Append(label).Append(part);
        }
    }
}
