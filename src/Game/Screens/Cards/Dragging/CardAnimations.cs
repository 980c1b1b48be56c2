namespace Morvesk;

/// <summary>Animates cards that arrive or leave.</summary>
static class CardAnimations
{
    /// <summary>A copy of the card grows out of its new place and fades.</summary>
    public static async Task PlayArrival(Node layer, CardInformation tile)
    {
        var card = tile.GetMainPanel().CopyLook(layer);
        var group = card.Get<Group>() ?? new Group(card);
        (card.Scale, group.Opacity) = (new(0.4f), 0);
        _ = layer.Sequence().With(group.Fade(1, 0.1f, Ease.Linear)).At(0.1f, group.Fade(0, 0.4f, Ease.Linear));
        await card.ScaleTo(1.3f, 0.5f, Ease.OutCirc);
        card.Destroy();
    }

    /// <summary>The card is put down in its place.</summary>
    public static async Task PlayLanding(Node layer, CardInformation tile)
    {
        var card = tile.GetMainPanel().CopyLook(layer);
        card.Scale = new(1.2f);
        tile.GetFadeGroup().Opacity = 0;
        await card.ScaleTo(0.9f, 0.2f, Ease.OutQuad);
        card.Destroy();
        if (!tile.IsGone)
            tile.GetFadeGroup().Opacity = 1;
    }

    /// <summary>The carried card returns to its tile in the collection, or fades where it is.</summary>
    /// <param name="endScale">The scale to which it shrinks there.</param>
    public static async Task PlayReturnToCollection(Node card, CardInformation? tile, float endScale)
    {
        const float seconds = 0.2f;
        card.Scale = new(1.3f);
        if (tile is not null)
        {
            card.WorldPosition = tile.GetMainPanel().WorldPosition;
            await card.ScaleTo(endScale, seconds, Ease.OutQuad);
        }
        else
            await (card.Get<Group>() ?? new Group(card)).Fade(0, seconds);
        card.Destroy();
    }
}
