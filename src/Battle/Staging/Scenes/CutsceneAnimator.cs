using QaGameLib.BattleCore;
using staticdata;
using Stage = staticdata.Stage;

namespace Morvesk;

/// <summary>Plays the cut-scenes of a battle. A tap ends all that are playing, and prevents others until the mask is gone.</summary>
sealed class CutsceneAnimator : BattleComponent, ICutsceneAnimator
{
    readonly Dictionary<string, Cutscene> scenes;
    readonly Group skipMask;

    /// <param name="maskParent">The parent of the mask that catches taps. It must be above the battle's lock.</param>
    public CutsceneAnimator(Node node, Node maskParent) : base(node)
    {
        Stage.Register<ICutsceneAnimator>(this);
        Stage.Register(this);
        scenes = Cutscenes.Build(node);
        var mask = new Node("FormationSkip", maskParent).Fill();
        _ = new HitArea(mask);
        mask.OnTap(AnimationEnd);
        mask.Note("Tap to go on").At(Anchor.Bottom, 0, 12);
        skipMask = new(mask);
        SkipMask(false);
    }

    public bool IsSkipped { get; private set; }

    /// <summary>Loads the pictures for the opening in advance, so that the battle can start at once.</summary>
    public Task OpenningLoadAsync(QaGameManager game)
    {
        ShowField(game.data.stage.sdata);
        foreach (var player in game.data.players)
            Show(CutsceneName.Opening, player.actor == game.data.myActor ? 0 : 4, player.leader.sdata, facesRight: player.actor == game.data.myActor);
        return All(scenes.Values.Select(static scene => scene.WaitForPictures()));
    }

    public async Task PlayCutscene(string scene, Action? end = null)
    {
        if (scenes.GetValueOrDefault(scene) is { } show && !IsSkipped)
            await Play(scene, show);
        CameraUtil.Active3DCamera(true);
        if (end is null)
            return;
        await NextFrame;
        end();
    }

    public async Task PlayOpeningCutscene(Stage stage, Action end)
    {
        SkipMask(true);
        ShowField(stage);
        var field = Run(() => PlayCutscene(stage.cutscene, end));
        _ = Run(() => StopWithOpening(stage.cutscene));
        await field;
        SkipMask(false);
    }

    public void StartCutscene(string scene) => _ = Run(() => PlayCutscene(scene));

    public void SetText(string scene, int slot, string text) => Find(scene)?.Texts.GetValueOrDefault(slot)?.Value = text;

    public void SetImage(string scene, int slot, string bundle, string name)
    {
        if (Find(scene) is not { } show || !show.Images.TryGetValue(slot, out var image))
            return;
        image.Node.Active = name.Length > 0;
        if (name.Length > 0)
            show.DelayStartUntil(image.Load(bundle, name));
    }

    public void SetCutin(string scene, int slot, UnitParams unit, bool facesRight) => Show(scene, slot, unit.GetCardData(), facesRight);

    public void SetBattleImage(string scene, int slot, UnitParams unit, bool player) => SetCutin(scene, slot, unit, facesRight: player);

    public void SetObjectVisible(string scene, int slot, bool on) => Find(scene)?.Objects.GetValueOrDefault(slot)?.Active = on;

    public void SetParameter(string scene, string name, int value) => Find(scene)?.Parameters[name] = value;

    /// <summary>Prepares a scene or ends it. Its contents stay hidden until it is played.</summary>
    public void CutSceneActive(string scene, bool on)
    {
        if (Find(scene) is not { } show)
            return;
        if (on)
            show.Preload();
        else if (show.IsPlaying)
            _ = Run(show.FadeOut);
    }

    public void SkipMask(bool on)
    {
        (skipMask.Node.Active, IsSkipped) = (on, false);
        if (on)
        {
            // A player who taps soon doesn't need the hint.
            skipMask.Opacity = 0;
            skipMask.Fade(1, 0.5f);
        }
    }

    /// <summary>Ends all scenes when the player taps.</summary>
    public void AnimationEnd()
    {
        IsSkipped = skipMask.Node.Active;
        foreach (var show in scenes.Values)
            show.Stop();
    }

    void Show(string scene, int slot, Card card, bool facesRight)
    {
        if (Find(scene) is { } show && show.Cutins.TryGetValue(slot, out var cutin))
            show.DelayStartUntil(cutin.Show(card, facesRight));
    }

    void ShowField(Stage stage)
    {
        if (Find(stage.cutscene) is not { } show || !show.Images.TryGetValue(0, out var field))
            return;
        show.DelayStartUntil(Run(async () =>
        {
            if (!await field.Load(stage.AssetBundle(), stage.AssetCutsceneBackground()))
                await field.Load("", "ground-plain");
        }));
    }

    Cutscene? Find(string scene) => scenes.GetValueOrDefault(scene);

    async Task Play(string name, Cutscene show)
    {
        var deadline = new Deadline(Stage.Clock);
        show.Begin();
        await Until(() => !show.IsPlaying || deadline.HasPassed);
        if (show.IsPlaying)
            Stage.Log.Error("playing a cut-scene", new TimeoutException($"{name} did not end."));
        await show.FadeOut();
    }

    /// <summary>Ends the opening and the field's scene together.</summary>
    async Task StopWithOpening(string field)
    {
        if (Find(CutsceneName.Opening) is not { } opening || Find(field) is not { } fieldScene)
            return;
        await Until(() => !opening.IsPlaying || !fieldScene.IsPlaying);
        opening.Stop();
        fieldScene.Stop();
    }
}
