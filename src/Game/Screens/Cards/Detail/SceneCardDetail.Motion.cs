using System.Numerics;

namespace Morvesk;

// The card comes forward, grows, and makes room for the next one.
partial class SceneCardDetail
{
    const float ViewTime = 0.3f, ForwardTime = 0.26f, FlickTime = 0.5f, CanvasWidth = 640, TextWidth = 540, Letters = 23;

    bool isCardShown;
    bool usesFlick;
    double pressTime;
    Sequence? seq;

    /// <summary>Moves the card here from its tile.</summary>
    void ComeForward(CardInformation tile)
    {
        if (tile.IsGone)
            return;
        CardPosition.WorldPosition = tile.GetMainPanel().WorldPosition;
        CardPosition.Scale = new(tile.Node.Size.X / CardWidth);
        surroundings.Opacity = 0;
        ground.Look.Opacity = 0;
        this.Sequence()
            .With(CardPosition.Move(Rest, ForwardTime, Ease.OutCubic)).With(CardPosition.Grow(1, ForwardTime, Ease.OutCubic))
            // The ground covers the other cards first, or two titles would overlap.
            .With(ground.Look.Fade(1, ForwardTime / 2)).At(ForwardTime / 2, surroundings.Fade(1, ForwardTime / 2));
    }

    /// <summary>Shows the card at twice its size on a dark background, or back in its place.</summary>
    async Task ViewCard()
    {
        isCardShown = !isCardShown;
        SoundManager.PlaySE(isCardShown ? SE.OpenMenu : SE.Cancel);
        seq?.Kill();
        cardMaskImage.Node.Show();
        var middle = new Vector2(0, -CardPosition.Parent!.Size.Y / 2);
        var run = seq = this.Sequence()
            .With(cardMaskImage.Fade(isCardShown ? 0.88f : 0, ViewTime, Ease.OutSine))
            .With(CardPosition.Move(isCardShown ? middle : Rest, ViewTime, Ease.OutSine))
            .With(CardPosition.Grow(isCardShown ? 2 : 1, ViewTime, Ease.OutSine));
        if (await run && !isCardShown)
            cardMaskImage.Node.Hide();
    }

    protected override void OnUpdate()
    {
        if (!usesFlick)
            return;
        var pointer = Stage.Pointer;
        if (pointer.WasPressed)
            pressTime = Stage.Clock.Now;
        if (!pointer.WasReleased || Stage.Clock.Now - pressTime > FlickTime)
            return;
        var way = pointer.Point - pointer.PressPoint;
        if (Math.Abs(way.Y) >= Math.Abs(way.X) || Math.Abs(way.X) <= CanvasWidth / 3)
            return;
        if (way.X > 0)
            SetPrev();
        else
            SetNext();
    }

    void SetNext()
    {
        if (Leave(nextButton))
            Grid!.SetNextCardDetail(cardParam.ID);
    }

    void SetPrev()
    {
        if (Leave(previousButton))
            Grid!.SetPrevCardDetail(cardParam.ID);
    }

    bool Leave(PushButton button)
    {
        if (!button.Interactable || !ButtonManager.CheckRoot(this) || SceneManager.GetCurrentScene() != this)
            return false;
        SoundManager.StopVoice();
        SoundManager.PlaySE(SE.Tap);
        return true;
    }
}
