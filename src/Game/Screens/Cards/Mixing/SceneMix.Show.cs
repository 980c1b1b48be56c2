using System.Numerics;

namespace Morvesk;

// The lights dive into the treasure. It turns over and is the next level, or the glow goes out.
partial class SceneMix
{
    const float FadeTime = 0.34f, Breath = 0.5f, TurnTime = 0.22f, Grown = 1.35f;

    Routine? show;

    async Task PlayAnimation(int result)
    {
        newid = result;
        buttonskip.Show();
        _ = viewcanvas.Fade(0, FadeTime);
        viewcanvas.TakesInput = viewcanvas.BlocksInput = false;
        cardbase.ResetButtonEvent();
        show = Run(Play);
        await Until(() => show.IsDone);
        await ShowResult();
    }

    /// <summary>The end is the same, only sooner.</summary>
    void Skip()
    {
        SoundManager.PlaySE(SE.Tap);
        show?.Stop();
    }

    async Task Play()
    {
        await Seconds(Breath);
        SoundManager.PlaySE(SE.Shuffle);
        await lights.Dive(count =>
        {
            glow.SetAlpha(0.25f + 0.07f * count);
            glow.Node.Scale = new(1 + 0.05f * count);
            _ = cardbase.Node.Shake(5, 0.2f);
        });
        await Seconds(Breath);
        if (newid != baseid)
            await heart.GrowX(0, TurnTime, Ease.InSine);
        else
            await glow.Fade(0, Breath);
    }

    async Task ShowResult()
    {
        var hasRisen = newid != baseid;
        lights.Clear();
        cords.Hide();
        if (hasRisen)
        {
            cardbase.Initialize(newid, my_card: true);
            await cardbase.SetCardAsync();
            SoundManager.PlaySE(SE.CountEnds);
            glow.SetAlpha(0.8f);
            _ = rays.Fade(0.55f, FadeTime);
            _ = rays.Node.Spin(new(0, 0, 360), 60).Repeat();
        }
        else
        {
            glow.SetAlpha(0);
            Smoke();
        }
        var card = Data.Card.GetCardData(newid)!;
        textresult.Value = hasRisen ? $"{card.name}!" : "The glow went out. It is what it was.";
        buttoncontinue.Node.Active = card.houmotsu_lv < HighestLevel;
        mixcanvas.Node.Show();
        _ = hearth.Fade(0, FadeTime);
        await this.Sequence()
            .With(heart.Grow(Grown, FadeTime, Ease.OutBack)).With(heart.Move(Middle, FadeTime, Ease.OutCubic)).With(mixcanvas.Fade(1, FadeTime));
        buttonskip.Hide();
        phase = Phase.Result;
    }

    void Smoke()
    {
        for (var i = 0; i < 3; i++)
        {
            var puff = heart.Picture("forge-smoke", 160, 160);
            puff.Node.Position = new(-50 + 50 * i, 40);
            puff.SetAlpha(0.9f);
            _ = puff.Node.MoveY(220 + 30 * i, 2.2f, Ease.OutSine);
            _ = puff.Node.Grow(1.8f, 2.2f, Ease.OutSine);
            _ = puff.Fade(0, 2.2f, Ease.InSine);
        }
    }
}
