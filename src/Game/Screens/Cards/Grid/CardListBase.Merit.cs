namespace Morvesk;

// The player's merit, which runs up when it rises.
partial class CardListBase
{
    const float CountTime = 0.5f;

    Text? textep;
    PopUpText? popuptext;
    Tween? counting;
    int lastep = -1;

    protected void MakeEP(Node place, float width = 196)
    {
        textep = place.Counter("ingot", width);
        popuptext = new PopUpText(textep.Node.Parent!).At(Anchor.Right, 0, 26);
    }

    public void UpdateEP()
    {
        if (textep is null)
            return;
        var (before, now) = (lastep, RPCPc.GetCurrentEP());
        lastep = now;
        if (before < 0)
            textep.Value = ShopTextController.EpText(now);
        if (before < 0 || now <= before)
            return;
        SoundManager.PlaySE(SE.Notice);
        popuptext!.SetPopUp($"+{ShopTextController.EpText(now - before)}");
        counting?.Kill();
        counting = this.Tween(before, now, CountTime, value => textep.Value = ShopTextController.EpText((int)value));
    }
}
