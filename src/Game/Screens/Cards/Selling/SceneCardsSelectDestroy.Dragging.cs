namespace Morvesk;

// Cards go into the list and out of it only by dragging.
partial class SceneCardsSelectDestroy
{
    const float HintFadeTime = 0.34f;

    Tween? hintFade;

    bool IsOverList => Stage.Pointer.Point.Y > THRESHOLD_LINE;

    bool IsFull => !IsFromStrip && sale.IsFullFor(carried.CardID);

    protected override bool TryPickUp(CardInformation tile)
    {
        if (!base.TryPickUp(tile))
            return false;
        if (IsFull)
            FadeHint(1);
        return true;
    }

    protected override void ShowDestination() => listHighlight.Active = !IsFromStrip && !IsFull;

    protected override void DropCard(bool isDeliberate)
    {
        FadeHint(0);
        listHighlight.Hide();
        if (!isDeliberate || IsOverList == IsFromStrip || IsFull)
        {
            SoundManager.PlaySE(SE.Cancel);
            carried.FlyBack();
        }
        else if (IsFromStrip)
            RunGuarded(() => RemoveFromSale(carried.CardID));
        else
            RunGuarded(() => AddToSale(carried.CardID));
    }

    async Task AddToSale(int cardid)
    {
        carried.Release()?.Destroy();
        if (sale.Add(cardid) is not { } entry)
            return;
        Recount(cardid);
        var tile = await AddToStrip(entry, sale.DistinctCards.IndexOf(entry), sale.DistinctCards.Count);
        SoundManager.PlaySE(SE.CardIntoDeck);
        await CardAnimations.PlayLanding(carried.Node, tile);
    }

    async Task RemoveFromSale(int cardid)
    {
        var remaining = sale.RemoveCopy(cardid);
        Recount(cardid);
        PlayReturnToCollection(carried.Release(), cardid, endScale: 1);
        await RemoveFromStrip(cardid, remaining);
    }

    /// <summary>Fades the hint that there is no room for another kind of card.</summary>
    void FadeHint(float opacity)
    {
        hintFade?.Kill();
        hintFade = listFullHint.Fade(opacity, HintFadeTime);
    }

    /// <summary>Updates the numbers at once, even if a card is still moving.</summary>
    void Recount(int cardid)
    {
        foreach (var tile in GetCacheList().Where(tile => tile.GetCardID() == cardid))
            tile.SetUseNumber(sale.UseCount(cardid));
        UpdateView();
    }
}
