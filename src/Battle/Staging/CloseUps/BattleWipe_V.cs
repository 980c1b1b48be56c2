namespace Morvesk;

/// <summary>Uncovers a scene before the curtain, as far as its clip says.</summary>
sealed class BattleWipe_V(Node node) : BattlePart(node)
{
    readonly TextureCutoutMask textureMask = new(node, "wipe-up");

    /// <summary>A mask is open until its picture is there, and what lies behind the curtain must not show before.</summary>
    readonly Group look = new(node) { Opacity = 0 };

    /// <summary>From 0, when the curtain is closed, to 1.</summary>
    public float range { get; set; }

    protected override void OnUpdate()
    {
        if (range == textureMask.cutoutRange)
            return;
        textureMask.RangeSet(range);
        look.Opacity = range > 0 ? 1 : 0;
        // Behind an open scene it would only cost time.
        if (range >= 1)
            CloseUp.HideCurtain();
    }
}
