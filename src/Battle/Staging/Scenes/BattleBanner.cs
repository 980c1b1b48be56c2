namespace Morvesk;

/// <summary>A banner of the battle: an animation by keyframes, with places that commands fill by number.</summary>
sealed class BattleBanner(AEPlayer player)
{
    public AEPlayer Player => player;

    public Dictionary<int, Text> Texts { get; } = [];
    public Dictionary<int, Image> Images { get; } = [];
    public Dictionary<int, LivingCutin> Cutins { get; } = [];
}
