namespace Morvesk.Platform;

/// <summary>A step of a tour that could not be done.</summary>
sealed class TourFailure(string message) : Failure(message);
