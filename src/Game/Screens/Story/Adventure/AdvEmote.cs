using staticdata;

namespace Morvesk;

/// <summary>An emote over a character's head: a thought, a laugh, a question.</summary>
sealed class AdvEmote : GameComponent
{
    const float Size = 112, Duration = 0.3f;

    readonly Group group;
    readonly Image back, front;
    int shown;

    public AdvEmote(Node node) : base(node)
    {
        group = new(node) { Opacity = 0 };
        _ = new DoPositionY(node) { posS = node.Position.Y, posT = node.Position.Y + 9, looptime = 1.1f, pingpong = true };
        (back, front) = (node.Picture(Size, Size), node.Picture(Size, Size));
    }

    /// <param name="id">0 or an unknown id hides the emote.</param>
    public async Task SetEmote(int id)
    {
        if (id == shown)
            return;
        shown = id;
        if (Array.Find(SD.sd_AdventureEmotion, row => row.ID == id) is not { } emote)
        {
            _ = group.Fade(0, Duration);
            return;
        }
        await All(Show(back, emote, emote.BackAsset(), emote.back_mask_1), Show(front, emote, emote.FrontAsset(), emote.front_mask_1));
        group.Opacity = 0;
        Node.Scale = new(0.4f);
        _ = group.Fade(1, Duration);
        _ = Node.ScaleTo(1, Duration, Ease.OutBack);
    }

    static async Task Show(Image layer, AdventureEmotion emote, string asset, int isAdditive)
    {
        layer.Enabled = asset.Length > 0 && await layer.Load(emote.AssetBundle(), asset);
        layer.Blend = isAdditive != 0 ? Blend.Additive : Blend.Normal;
    }
}
