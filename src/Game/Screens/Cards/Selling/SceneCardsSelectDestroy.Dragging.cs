namespace Morvesk;

// Cards go into the list and out of it only by dragging.
partial class SceneCardsSelectDestroy
{
    const float HintTime = 0.34f;

    Tween? hint;

    bool IsOverList => Stage.Pointer.Point.Y > THRESHOLD_LINE;

    bool IsFull => !IsFromStrip && sale.IsFullFor(carried.CardID);

    protected override bool Take(CardInformation tile)
    {
        if (!base.Take(tile))
            return false;
        if (IsFull)
            ShowHint(1);
        return true;
    }

    protected override void ShowWhereItGoes() => listLight.Active = !IsFromStrip && !IsFull;

    protected override void LetGo(bool isMeant)
    {
        ShowHint(0);
        listLight.Hide();
        if (!isMeant || IsOverList == IsFromStrip || IsFull)
        {
            SoundManager.PlaySE(SE.Cancel);
            carried.FlyBack();
        }
        else if (IsFromStrip)
            Launch(() => TakeOut(carried.CardID));
        else
            Launch(() => PutIn(carried.CardID));
    }

    async Task PutIn(int cardid)
    {
        carried.Release()?.Destroy();
        if (sale.Add(cardid) is not { } entry)
            return;
        Recount(cardid);
        var tile = await PutIntoStrip(entry, sale.Cards.IndexOf(entry), sale.Cards.Count);
        SoundManager.PlaySE(SE.CardIntoDeck);
        await CardFlash.Settle(carried.Node, tile);
    }

    async Task TakeOut(int cardid)
    {
        var rest = sale.Remove(cardid);
        Recount(cardid);
        SendHome(carried.Release(), cardid, size: 1);
        await TakeFromStrip(cardid, rest);
    }

    /// <summary>Fades the hint that there is no room for another kind of card.</summary>
    void ShowHint(float opacity)
    {
        hint?.Kill();
        hint = limitInfoGroup.Fade(opacity, HintTime);
    }

    /// <summary>Updates the numbers at once, even if a card is still moving.</summary>
    void Recount(int cardid)
    {
        foreach (var tile in GetCacheList().Where(tile => tile.GetCardID() == cardid))
            tile.SetUseNumber(sale.UseCount(cardid));
        UpdateView();
    }
}
