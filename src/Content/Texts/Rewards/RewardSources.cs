using staticdata;

namespace Morvesk.Content.Texts.Rewards;

/// <summary>Where received items came from, by the number that the game server sends.</summary>
static class RewardSources
{
    public static readonly HistoryMessage[] All =
    [
        new() { ID = 1, name = "Present" },
        new() { ID = 2, name = "Mission" },
        new() { ID = 3, name = "Story" },
        new() { ID = 4, name = "Login bonus" },
    ];
}
