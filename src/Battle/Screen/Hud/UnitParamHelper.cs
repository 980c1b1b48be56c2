using System.Numerics;

namespace Morvesk;

/// <summary>Colours the numbers of cards and units, so that what has changed can be seen.</summary>
static class UnitParamHelper
{
    /// <param name="value">What it is now.</param>
    /// <param name="printed">What stands on the card.</param>
    /// <param name="isCost">Less is better.</param>
    public static void SetTextColor(Text text, int value, int printed, bool isCost) => text.Tint = Of((isCost ? printed - value : value - printed) switch
    {
        > 0 => DefineColor.PARAM_UP,
        < 0 => DefineColor.PARAM_DOWN,
        _ => DefineColor.PARAM_DEFAULT,
    });

    /// <summary>Full green would glare on lanterns and hearts.</summary>
    static Color Of(Vector4 colour) => Color.Mix(new(colour.X, colour.Y, colour.Z, colour.W), Color.White, 0.4f);
}
