namespace Morvesk.Platform;

/// <summary>Opens and closes masks between visuals, in whatever order canvases arrange them.</summary>
sealed class MaskTree
{
    const int None = 0;

    readonly List<(Mask? Mask, int Parent, int Level)> masks = [];
    int open;

    public void Clear()
    {
        masks.Clear();
        masks.Add((null, None, 0));
    }

    /// <returns>The number by which visuals refer to the mask.</returns>
    public int Add(Mask mask, int parent)
    {
        masks.Add((mask, parent, masks[parent].Level + 1));
        return masks.Count - 1;
    }

    public void Start() => open = None;

    /// <summary>Prepares the list for drawing inside this mask.</summary>
    public void Enter(int mask, DrawList list)
    {
        if (mask != open)
        {
            while (!Encloses(open, mask))
            {
                Draw(open, StencilUse.Close, list);
                open = masks[open].Parent;
            }
            OpenWithParents(mask, list);
        }
        list.Stencil = new(StencilUse.Inside, masks[mask].Level);
    }

    public void Finish(DrawList list) => Enter(None, list);

    bool Encloses(int outer, int inner)
    {
        while (masks[inner].Level > masks[outer].Level)
            inner = masks[inner].Parent;
        return inner == outer;
    }

    void OpenWithParents(int mask, DrawList list)
    {
        if (mask == open)
            return;
        OpenWithParents(masks[mask].Parent, list);
        Draw(mask, StencilUse.Open, list);
        open = mask;
    }

    void Draw(int index, StencilUse use, DrawList list)
    {
        var (mask, _, level) = masks[index];
        var node = mask!.Node;
        list.SetTransform(node);
        list.Opacity = 1;
        list.Clip = Rect.Between(new(-1e6f), new(1e6f));
        list.Stencil = new(use, use == StencilUse.Open ? level - 1 : level, mask.Sprite is null ? 0 : mask.Threshold);
        if (mask.Sprite is null)
            list.AddQuad(null, node.Rect, default, Color.White);
        else
            list.AddSprite(mask.Sprite, node.Rect, Color.White);
    }
}
