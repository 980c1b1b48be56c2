namespace Morvesk;

// Cards go into the list and out of it only by dragging.
partial class SceneCardsSelectDestroy
{
    const float HintTime = 0.34f;

    bool IsOverList => Stage.Pointer.Point.Y > THRESHOLD_LINE;

    protected override void ShowWhereItGoes()
    {
        var isFull = !IsFromStrip && sale.IsFullFor(carried.CardID);
        listlight.Active = !IsFromStrip && !isFull;
        infocanvasmax.Opacity = isFull ? 1 : 0;
    }

    protected override void LetGo(bool isMeant)
    {
        _ = infocanvasmax.Fade(0, HintTime);
        listlight.Hide();
        if (!isMeant || IsOverList == IsFromStrip || (!IsFromStrip && sale.IsFullFor(carried.CardID)))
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
        await NextFrame;
        await CardFlash.Arrive(carried.Node, tile);
    }

    async Task TakeOut(int cardid)
    {
        var rest = sale.Remove(cardid);
        Recount(cardid);
        SendHome(carried.Release(), cardid);
        await TakeFromStrip(cardid, rest);
    }

    /// <summary>At once, whatever is still on its way to its place.</summary>
    void Recount(int cardid)
    {
        foreach (var tile in GetCacheList().Where(tile => tile.GetCardID() == cardid))
            tile.SetUseNumber(sale.UseCount(cardid));
        UpdateView();
    }
}
