namespace Morvesk;

// The show of a mix, from the server's answer to the two ways on.
partial class SceneMix
{
    const float FadeTime = 0.34f, Breath = 0.5f, Night = 0.35f;

    bool isskip;

    /// <param name="copies">That were spent.</param>
    async Task PlayAnimation(int copies)
    {
        buttonskip.Node.Show();
        _ = buttonskip.Fade(1, FadeTime, Ease.InCubic);
        var success = DATA.card_mix is { success: 1 };
        newid = success ? DATA.card_mix!.new_id : baseid;
        var card = Data.Card.GetCardData(newid)!;
        show.Result.SetCard(newid, await Stage.Assets.Load<Sprite>(card.AssetBundleCard(), $"{card.AssetCard()}_large"));
        textresult.Value = success ? $"{card.name}!" : "It failed. The treasure stays as it was.";
        buttoncontinue.Node.Active = card.houmotsu_lv < HighestLevel;

        show.Card.ResetButtonEvent();
        show.Center();
        _ = ground.Look.Fade(Night, FadeTime);
        await viewcanvas.Fade(0, FadeTime);
        viewcanvas.Node.Hide();
        show.Start(success, nextlevel, copies);
        await Seconds(Breath);
        SoundManager.PlaySE(SE.Shuffle);
        await Until(() => isskip || show.HasEnded);
        if (!show.HasEnded)
            show.Skip();

        mixcanvas.Node.Show();
        _ = show.Result.Look.Fade(1, FadeTime);
        await mixcanvas.Fade(1, FadeTime);
        if (success)
            SoundManager.PlaySE(SE.CountEnds);
        buttonskip.Node.Hide();
        phase = Phase.Result;
    }
}
