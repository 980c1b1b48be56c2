namespace Morvesk;

/// <summary>
/// A keyframe animation as data: layers, each with a value for every frame. Times are seconds, lengths units of the canvas. The
/// origin is the upper left corner, and y runs down. Keep each in a static field, so that a test finds those that the workshop's animation
/// player does not know yet.
/// </summary>
public sealed record AESettings
{
    /// <summary>Seconds after which the animation is over.</summary>
    public float playtime { get; init; }

    public int width { get; init; }

    public int height { get; init; }

    /// <summary>From back to front.</summary>
    public IReadOnlyList<AELayerDetail> layerdetail { get; init; } = [];

    public IReadOnlyList<AELayerEvent> layerevent { get; init; } = [];
}

/// <summary>An event of a layer. The only one so far is "wiggle", whose second number is how far the layer jitters.</summary>
public sealed record AELayerEvent(string layername, string eventname, float starttime, params int[] eventparams);
