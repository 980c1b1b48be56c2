namespace Morvesk;

/// <summary>Height of the drawn picture in pixels. H_760 gives 720.</summary>
public enum ScreenHeightType
{
    Invalid = 0,

    /// <summary>The height of the window.</summary>
    Default = 1,
    H_1136 = 2,
    H_1080 = 3,
    H_760 = 4,
    H_480 = 5,
}
