using staticdata;

namespace Morvesk;

/// <summary>
/// The frame around every scene that plays over the board. A curtain falls and the battle behind it pauses; the scene opens the curtain once its
/// figures are in place. Its end, a tap or its time limit brings everything back.
/// </summary>
sealed class CloseUp : BattleComponent
{
    const float CurtainSeconds = 0.15f, FadeSeconds = 0.15f;

    /// <summary>Pictures shared by all scenes: mask, valance, brush stroke and spark. They stay loaded, since they must not be late.</summary>
    static readonly string[] Pictures = ["wipe-up", "valance", "stroke", "spark"];

    readonly Image curtain;
    readonly Group[] battleLayers;
    Node? preloaded;

    public CloseUp(Node node) : base(node)
    {
        Stage.Register(this);
        var size = WindowArea.MaxCanvasSize;
        curtain = node.Picture("curtain", size.X, size.Y);
        curtain.Node.Hide();
        foreach (var picture in Pictures)
            _ = Run(() => Stage.Assets.Load<Sprite>("", picture));
        var layers = Stage.Get<BattleLayers>();
        battleLayers = [.. new[] { layers.Background, layers.Board, layers.Signs, layers.Panels }.Select(static layer => layer.Get<Group>() ?? new Group(layer))];
    }

    /// <summary>Loads the generals of the next scene and their field in advance, so that the curtain need not wait for them.</summary>
    public void Preload(params IReadOnlyCollection<UnitParams?> generals)
    {
        var before = preloaded;
        preloaded = new("Expected", Node);
        foreach (var general in generals.OfType<UnitParams>())
        {
            if (general.model is { } model)
                LoadAsset<PuppetSheet>(model.AssetBundle(), Fighter.GetFigureName(model, general.Owner == BattleData.myActor));
            // A leader's last fight begins with both faces.
            if (generals.Any(static other => other?.ShownRecord.soldier.IsLeader() == true))
                LoadAsset<Sprite>(general.GetCardData().AssetBundleCutin(), general.GetCardData().AssetWidePicture());
        }
        var stage = GameManager.GetStage();
        LoadAsset<Sprite>(stage.AssetBundle(), stage.AssetCutsceneBackground());
        // Release the previous pictures last: they may be the same ones.
        before?.Destroy();
    }

    void LoadAsset<T>(string bundle, string name) where T : class => _ = preloaded!.Run(() => Stage.Assets.Load<T>(bundle, name));

    /// <param name="name">Name for the log.</param>
    /// <param name="show">Fills the given node, and ends with the last picture. Whatever runs on the node ends with the scene.</param>
    /// <param name="canSkip">Whether a tap ends the scene.</param>
    public async Task Play(string name, Func<Node, Task> show, bool canSkip = true)
    {
        ClearBoardInput();
        CutsceneAnimator.SkipMask(canSkip);
        var scene = new Node(name, Node).Fill();
        try
        {
            var deadline = new Deadline(Stage.Clock);
            var routine = scene.Run(async () =>
            {
                await DropCurtain();
                await show(scene);
            });
            await Until(() => routine.IsDone || CutsceneAnimator.IsSkipped || deadline.HasPassed);
            if (routine.IsDone)
                await FadeOut(scene);
            else if (!CutsceneAnimator.IsSkipped)
                Stage.Log.Error("playing a close-up", new TimeoutException($"{name} did not end."));
        }
        finally
        {
            scene.Destroy();
            preloaded?.Destroy();
            preloaded = null;
            curtain.Node.Hide();
            ShowBattle(true);
            CutsceneAnimator.SkipMask(false);
        }
    }

    public void HideCurtain() => curtain.Node.Hide();

    void ClearBoardInput()
    {
        DraggingUnit.ReleaseTapCard();
        DraggingUnit.Release();
        DraggingUnit.TapMode(false);
        UnitStatus.Reset();
        CanvasUI.ViewSelectReset();
        FormationWindow.ViewFormationWindow(false);
        PPBonus.ReleaseView();
    }

    async Task DropCurtain()
    {
        curtain.Node.Show();
        curtain.Node.Position = new(0, curtain.Node.Size.Y);
        await curtain.Node.MoveY(0, CurtainSeconds, Ease.InQuad);
        ShowBattle(false);
    }

    async Task FadeOut(Node scene)
    {
        curtain.Node.Hide();
        ShowBattle(true);
        await new Group(scene).Fade(0, FadeSeconds);
    }

    /// <summary>A hidden battle goes on, but is not drawn.</summary>
    void ShowBattle(bool on)
    {
        foreach (var layer in battleLayers)
            layer.Opacity = on ? 1 : 0;
    }
}
