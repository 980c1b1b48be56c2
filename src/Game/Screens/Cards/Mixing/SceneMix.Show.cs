namespace Morvesk;

// The animation of a mix, from the server's answer to the buttons at the end.
partial class SceneMix
{
    const float FadeTime = 0.34f, SoundDelay = 0.5f, DimmedOpacity = 0.35f;

    bool isSkipped;

    /// <param name="copies">The number of spent copies.</param>
    async Task PlayAnimation(int copies)
    {
        skipButton.Node.Show();
        _ = skipButton.Fade(1, FadeTime, Ease.InCubic);
        var success = DATA.card_mix is { success: 1 };
        resultId = success ? DATA.card_mix!.new_id : baseId;
        var card = Data.Card.GetCardData(resultId)!;
        show.Result.SetCard(resultId, await Stage.Assets.Load<Sprite>(card.AssetBundleCard(), $"{card.AssetCard()}_large"));
        resultText.Value = success ? $"{card.name}!" : "It failed. Only the copies are gone.";
        mixAgainButton.Node.Active = card.houmotsu_lv < MaxLevel;

        show.Card.ResetButtonEvent();
        show.Center();
        _ = backdrop.Group.Fade(DimmedOpacity, FadeTime);
        await choiceGroup.Fade(0, FadeTime);
        choiceGroup.Node.Hide();
        show.Start(success, nextLevel, copies);
        await Seconds(SoundDelay);
        SoundManager.PlaySE(SE.Shuffle);
        await Until(() => isSkipped || show.HasReachedResult);
        if (!show.HasReachedResult)
            show.Skip();

        resultGroup.Node.Show();
        _ = show.Result.Group.Fade(1, FadeTime);
        await resultGroup.Fade(1, FadeTime);
        if (success)
            SoundManager.PlaySE(SE.Success);
        skipButton.Node.Hide();
        phase = Phase.Result;
    }
}
