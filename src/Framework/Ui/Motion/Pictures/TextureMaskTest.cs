namespace Morvesk;

/// <summary>Lets a mask flicker and close, once, when its group is first seen.</summary>
public sealed class TextureMaskTest(TextureCutoutMask texturemask, Group cg) : Component(texturemask.Node)
{
    const float Time = 0.3f;

    bool flg;

    protected override void OnUpdate()
    {
        if (flg || cg.Opacity <= 0)
            return;
        flg = true;
        this.Tween(1, 0, Time, texturemask.RangeSet, Ease.Flash);
    }
}
