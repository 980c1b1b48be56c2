namespace Morvesk.Platform;

/// <summary>Parses the rest of a line that begins with a certain word. Mistakes are reported with <see cref="TourLine.CreateError"/>.</summary>
public delegate TourStep TourCommand(TourLine line);

/// <summary>Performs a step, or throws a <see cref="Failure"/> if that is impossible.</summary>
public delegate Task TourStep(TourPlayer player);
