using System.Numerics;

namespace Morvesk;

// The steps of the opening, in their order.
public abstract partial class SceneBase
{
    const float FadeTime = 0.17f;

    readonly List<Routine> pendingPictures = [];

    /// <summary>How the <see cref="tweentargets"/> enter.</summary>
    protected SceneTweenType tweentype { get; set; }

    /// <summary>The nodes of the entry animation. Each comes to rest at position 0.</summary>
    protected List<Node> tweentargets { get; } = [];

    /// <summary>Gets the screen ready to be shown. The caller has already set id and argument.</summary>
    public async Task PrepareAsync()
    {
        var start = SceneTween.GetTweenAction(tweentype);
        foreach (var target in tweentargets)
        {
            (target.Scale, target.Position) = (start.scale, start.position);
            if (target.Get<Group>() is { } group)
                group.Opacity = start.alpha;
        }
        ScreenMask?.Show();
        await BeforeInitializeScreen();
        // A layout asks for its pictures without waiting, and nothing should pop up later.
        await Until(() => pendingPictures.TrueForAll(static picture => picture.IsDone));
        pendingPictures.Clear();
    }

    /// <summary>Lets the load step wait for a picture of the layout.</summary>
    internal void DelayOpeningUntil(Routine loading)
    {
        if (!IsCompleteInitialize)
            pendingPictures.Add(loading);
    }

    /// <summary>Ends the opening of a tab, which the screen around it has prepared.</summary>
    public void SetSceneHomeComplete() => OnCompleteInitialize();

    /// <summary>Fades out the nodes of the entry animation, without waiting.</summary>
    public void FadeOut() => Fade(0);

    /// <summary>Fades them in again after <see cref="FadeOut"/>, when the screen stays after all.</summary>
    public void FadeIn() => Fade(1);

    protected sealed override void OnStart()
    {
        if (!IsLoaded)
            return;
        IsCompleteInitialize = false;
        TutorialManager.BlockInputIfGuided(SceneID);
        Run(() => SceneManager.Guard($"opening {this}", Open, isOpening: true));
    }

    void Fade(float opacity)
    {
        foreach (var target in tweentargets)
            target.Get<Group>()?.Fade(opacity, FadeTime);
    }

    async Task Open()
    {
        InitializeScreen();
        await PlayTweenAction();
        await InitializeScreenCoroutine();
        // A screen that cannot be explained opens all the same.
        await SceneManager.Guard($"explaining {this}", () => TutorialManager.CheckTutorial(SceneID));
        OnCompleteInitialize();
    }

    async Task PlayTweenAction()
    {
        if (tweentype == SceneTweenType.NONE || tweentargets.Count == 0)
            return;
        var action = SceneTween.GetTweenAction(tweentype);
        Tween? last = null;
        foreach (var target in tweentargets)
        {
            var sequence = target.Sequence()
                .Then(target.ScaleTo(1, action.time, action.easetype))
                .With(target.Move(Vector2.Zero, action.time, action.easetype));
            if (target.Get<Group>() is { } group)
                _ = sequence.With(group.Fade(1, action.time, Ease.OutSine));
            last = sequence;
            await NextFrame;
        }
        await last!;
    }

    void OnCompleteInitialize()
    {
        ScreenMask?.Destroy();
        ScreenMask = null;
        IsCompleteInitialize = true;
    }
}
