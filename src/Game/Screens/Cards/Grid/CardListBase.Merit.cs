namespace Morvesk;

// The player's merit, which counts up when it rises.
partial class CardListBase
{
    const float CountTime = 0.5f;

    Text? epText;
    PopUpText? popUpText;
    Tween? counting;
    int lastMerit = -1;

    protected void CreateMeritCounter(Node parent, float width = 196)
    {
        epText = parent.Counter("ingot", width);
        popUpText = new PopUpText(epText.Node.Parent!).At(Anchor.Right, 110, -20); // beside it, since the title is above
    }

    public void UpdateEP()
    {
        if (epText is null)
            return;
        var (before, now) = (lastMerit, RPCPc.GetCurrentEP());
        lastMerit = now;
        if (before < 0)
            epText.Value = ShopTextController.EpText(now);
        if (before < 0 || now <= before)
            return;
        SoundManager.PlaySE(SE.Notice);
        popUpText!.SetPopUp($"+{ShopTextController.EpText(now - before)}");
        counting?.Kill();
        counting = this.Tween(before, now, CountTime, value => epText.Value = ShopTextController.EpText((int)value));
    }
}
