namespace Morvesk.Gallery;

/// <summary>Starts the animator of something, or one of its shows.</summary>
sealed class RecCutscene(Animator obj, RecCutscene.List list) : MiddleClick(obj.Node)
{
    public enum List { OnAnimator, SceneStart, DuelStart }

    public override void Press() => StartFunc();

    public void StartFunc()
    {
        obj.Enabled = true;
        if (list != List.OnAnimator)
            obj.Trigger($"{list}");
    }
}

/// <summary>Logs what an animator does.</summary>
sealed class SampleAnimator(Node node) : Component(node)
{
    public Animator animator => field ??= Node.Get<Animator>()!;

    public void State() => Stage.Log.Write("warning", animator.GetState().Name);
}

/// <summary>Plays a clip as soon as it is made.</summary>
sealed class CutsceneStarter : Component
{
    readonly AEPlayer cutscene;

    public CutsceneStarter(AEPlayer cutscene) : base(cutscene.Node)
    {
        this.cutscene = cutscene;
        CutscenePlay();
    }

    public void CutscenePlay()
    {
        cutscene.Node.Show();
        cutscene.Reset();
        cutscene.Play();
    }
}

/// <summary>Opens the scene of a fight.</summary>
sealed class SceneController : GameComponent
{
    public SceneController(Node node) : base(node)
    {
        Stage.Scenes.Define(nameof(CloseUpScene), static root => new CloseUpScene(root));
        SceneManager.SetScene(nameof(CloseUpScene), new CloseUpScene.Demo(
            static battle => battle.Fight(isOwnAttack: true, "Sword Dancers", "Black Steed Riders", damage: 1, counterDamage: 1, isRanged: false), FieldNumber: 1));
    }
}
