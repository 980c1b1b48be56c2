namespace Morvesk;

/// <summary>A banner of the battle: a keyframe animation with numbered slots that commands fill.</summary>
sealed class BattleBanner(AEPlayer player)
{
    public AEPlayer Player => player;

    public Dictionary<int, Text> Texts { get; } = [];
    public Dictionary<int, Image> Images { get; } = [];
    public Dictionary<int, AnimatedCutin> Cutins { get; } = [];
}
