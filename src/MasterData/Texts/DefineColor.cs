using System.Numerics;

namespace Morvesk;

/// <summary>Colours with a meaning: red, green, blue and opacity from 0 to 1.</summary>
public static class DefineColor
{
    // For a unit's value above, below or equal to its base value. For a cost, higher is worse.
    public static readonly Vector4 PARAM_UP = new(0, 1, 0, 1);
    public static readonly Vector4 PARAM_DOWN = new(1, 0.63f, 0.63f, 1);
    public static readonly Vector4 PARAM_DEFAULT = new(1, 1, 1, 1);

    /// <summary>Tint of a unit that can still act.</summary>
    public static readonly Vector4 UNIT_POSS_ACTION = new(1, 1, 1, 1);

    /// <summary>Tint of a unit that has acted.</summary>
    public static readonly Vector4 UNIT_PRE_ACTION = new(0.25f, 0.25f, 0.25f, 1);

    public static readonly Vector4 ABILITY_MAIHUKU = new(1, 1, 1, 1);
}
