namespace Morvesk;

/// <summary>Reveals a strip with a flicker as soon as it is visible.</summary>
sealed class BattleWipe_H(Node node, Group cg) : Component(node)
{
    const float Seconds = 0.3f;

    readonly TextureCutoutMask textureMask = new(node);
    bool hasBegun;

    /// <summary>The covered share, from 1 to 0.</summary>
    public float Count
    {
        get;
        set => textureMask.RangeSet(1 - (field = value));
    } = 1;

    protected override void OnStart() => Count = 1;

    protected override void OnUpdate()
    {
        if (hasBegun || cg.Opacity <= 0)
            return;
        hasBegun = true;
        this.Tween(static wipe => wipe.Count, static (wipe, count) => wipe.Count = count, 0, Seconds, Ease.Flash);
    }
}
