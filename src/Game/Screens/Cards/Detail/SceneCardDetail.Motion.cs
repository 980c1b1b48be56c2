using System.Numerics;

namespace Morvesk;

// The card comes forward, grows, and makes room for the next one.
partial class SceneCardDetail
{
    const float ZoomTime = 0.3f, OpenTime = 0.26f, MaxFlickTime = 0.5f, CanvasWidth = 640, TextWidth = 540, FontSize = 23;

    bool isZoomed;
    bool canBrowse;
    double pressTime;
    Sequence? seq;

    void FlyInFromTile(CardInformation tile)
    {
        if (tile.IsGone)
            return;
        CardPosition.WorldPosition = tile.GetMainPanel().WorldPosition;
        CardPosition.Scale = new(tile.Node.Size.X / CardWidth);
        surroundings.Opacity = 0;
        backdrop.Group.Opacity = 0;
        this.Sequence()
            .With(CardPosition.Move(RestPosition, OpenTime, Ease.OutCubic)).With(CardPosition.ScaleTo(1, OpenTime, Ease.OutCubic))
            // The backdrop covers the other cards first, or two titles would overlap.
            .With(backdrop.Group.Fade(1, OpenTime / 2)).At(OpenTime / 2, surroundings.Fade(1, OpenTime / 2));
    }

    /// <summary>Shows the card at twice its size on a dark background, or back in its place.</summary>
    async Task ViewCard()
    {
        isZoomed = !isZoomed;
        SoundManager.PlaySE(isZoomed ? SE.OpenMenu : SE.Cancel);
        seq?.Kill();
        zoomBackground.Node.Show();
        var middle = new Vector2(0, -CardPosition.Parent!.Size.Y / 2);
        var animation = seq = this.Sequence()
            .With(zoomBackground.Fade(isZoomed ? 0.88f : 0, ZoomTime, Ease.OutSine))
            .With(CardPosition.Move(isZoomed ? middle : RestPosition, ZoomTime, Ease.OutSine))
            .With(CardPosition.ScaleTo(isZoomed ? 2 : 1, ZoomTime, Ease.OutSine));
        if (await animation && !isZoomed)
            zoomBackground.Node.Hide();
    }

    protected override void OnUpdate()
    {
        if (!canBrowse)
            return;
        var pointer = Stage.Pointer;
        if (pointer.WasPressed)
            pressTime = Stage.Clock.Now;
        if (!pointer.WasReleased || Stage.Clock.Now - pressTime > MaxFlickTime)
            return;
        var offset = pointer.Point - pointer.PressPoint;
        if (Math.Abs(offset.Y) >= Math.Abs(offset.X) || Math.Abs(offset.X) <= CanvasWidth / 3)
            return;
        if (offset.X > 0)
            SetPrev();
        else
            SetNext();
    }

    void SetNext()
    {
        if (TryPress(nextButton))
            Grid!.SetNextCardDetail(cardParam.ID);
    }

    void SetPrev()
    {
        if (TryPress(previousButton))
            Grid!.SetPrevCardDetail(cardParam.ID);
    }

    bool TryPress(PushButton button)
    {
        if (!button.Interactable || !ButtonManager.CheckRoot(this) || SceneManager.GetCurrentScene() != this)
            return false;
        SoundManager.StopVoice();
        SoundManager.PlaySE(SE.Tap);
        return true;
    }
}
