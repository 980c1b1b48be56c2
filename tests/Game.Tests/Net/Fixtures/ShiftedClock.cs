namespace Morvesk.Tests;

/// <summary>Begins at noon and runs like any other clock, but can be set.</summary>
sealed class ShiftedClock : TimeProvider
{
    TimeSpan shift = TimeSpan.FromHours(12) - DateTime.UtcNow.TimeOfDay;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + shift;

    public void Advance(TimeSpan time) => shift += time;
}
