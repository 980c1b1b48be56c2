namespace Morvesk.Platform;

/// <summary>How the rest of a line is read that begins with a certain word. What it lacks is told by <see cref="TourLine.Error"/>.</summary>
public delegate TourStep TourWord(TourLine line);

/// <summary>Does a step. One that cannot be done throws a <see cref="Failure"/>.</summary>
public delegate Task TourStep(TourPlayer player);
