namespace Morvesk.Rules.Tests;

/// <summary>How long to play: <c>SOAK=10000 dotnet test --filter …</c> for a night, a few hundred battles otherwise.</summary>
static class Soak
{
    public static readonly int Battles = int.TryParse(Environment.GetEnvironmentVariable("SOAK"), out var battles) ? battles : 200;
}
