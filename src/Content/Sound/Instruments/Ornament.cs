namespace Morvesk.Content.Sound.Instruments;

public enum Ornament
{
    None,

    /// <summary>Starts a whole tone low and is pulled up.</summary>
    Bend,

    /// <summary>Rapid strokes on strings and drums, a trill on winds.</summary>
    Roll,

    /// <summary>A quick run up the scale into the note.</summary>
    SweepUp,

    /// <summary>A quick run down the scale into the note.</summary>
    SweepDown,

    /// <summary>Choked at once.</summary>
    Stopped,
}
