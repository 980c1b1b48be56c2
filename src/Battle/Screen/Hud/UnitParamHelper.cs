using System.Numerics;

namespace Morvesk;

/// <summary>Colours the numbers of cards and units to highlight changed values.</summary>
static class UnitParamHelper
{
    /// <param name="value">The current value.</param>
    /// <param name="printed">The value printed on the card.</param>
    /// <param name="isCost">Whether lower is better.</param>
    public static void SetTextColor(Text text, int value, int printed, bool isCost) => text.Tint = Soften((isCost ? printed - value : value - printed) switch
    {
        > 0 => DefineColor.PARAM_UP,
        < 0 => DefineColor.PARAM_DOWN,
        _ => DefineColor.PARAM_DEFAULT,
    });

    /// <summary>Pure green would glare on lanterns and hearts.</summary>
    static Color Soften(Vector4 colour) => Color.Lerp(new(colour.X, colour.Y, colour.Z, colour.W), Color.White, 0.4f);
}
