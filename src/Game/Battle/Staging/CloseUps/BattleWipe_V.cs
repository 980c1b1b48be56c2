namespace Morvesk;

/// <summary>Uncovers a scene before the curtain, as far as its clip says.</summary>
sealed class BattleWipe_V(Node node) : BattlePart(node)
{
    readonly TextureCutoutMask texturemask = new(node, "wipe-up");

    /// <summary>From 0, when the curtain is closed, to 1.</summary>
    public float range { get; set; }

    protected override void OnUpdate()
    {
        if (range == texturemask.cutoutRange)
            return;
        texturemask.RangeSet(range);
        // Behind an open scene it would only cost time.
        if (range >= 1)
            CloseUp.HideCurtain();
    }
}
