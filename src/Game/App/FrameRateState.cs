namespace Morvesk;

public enum FrameRateState
{
    /// <summary>As the player has set it.</summary>
    Normal = 0,
    Battle = 1,

    /// <summary>Always smooth.</summary>
    Loading = 2,
}
