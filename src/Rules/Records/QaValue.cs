using System.Text;

namespace QaGameLib.BattleCore;

/// <summary>A unit, cell or amount in a timeline record.</summary>
public sealed class QaValue
{
    /// <summary>A copy of the unit at that moment, or the live unit if the reader needs its latest state.</summary>
    public QaUnitParam? units;
    public int? hpDown;
    public int? hpUp;
    public int? atkDown;
    public int? atkUp;

    /// <summary>The cell to which the unit moves.</summary>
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
