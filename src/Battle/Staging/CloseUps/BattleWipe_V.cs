namespace Morvesk;

/// <summary>Reveals a scene in front of the curtain, as far as its clip says.</summary>
sealed class BattleWipe_V(Node node) : BattlePart(node)
{
    readonly TextureCutoutMask textureMask = new(node, "wipe-up");

    /// <summary>Hides the scene at first: until its picture has loaded, the mask would not cover anything.</summary>
    readonly Group group = new(node) { Opacity = 0 };

    /// <summary>The revealed share, from 0 to 1.</summary>
    public float range { get; set; }

    protected override void OnUpdate()
    {
        if (range == textureMask.cutoutRange)
            return;
        textureMask.RangeSet(range);
        group.Opacity = range > 0 ? 1 : 0;
        // Behind an open scene the curtain would only cost time.
        if (range >= 1)
            CloseUp.HideCurtain();
    }
}
