using System.Numerics;

namespace Morvesk;

/// <summary>The lines that the player's leader can say, each in a balloon above the leader's face.</summary>
public sealed class SceneGameEmotion : SceneBase
{
    const float Width = 470, Height = 84, Step = 88, Lowest = -214, EntryStep = 0.03f;

    readonly List<Node> balloons = [];
    readonly int leaderID;
    readonly string[] emoteTextId;
    bool isOver;

    public SceneGameEmotion(Node node) : base(node)
    {
        var leader = Stage.One<GameManager>().GetMyLeader().GetCardData();
        leaderID = leader.ID;
        emoteTextId = [.. SD.sd_Emotion.Where(line => line.leader_id == leaderID && line.text_id.StartsWith("Emo_")).Select(line => line.text_id)];
        var layer = Layer(SceneTweenType.NONE);
        var shade = new Node("Button_Bg", layer).Fill();
        new Image(shade).Show("", "mask-dim");
        shade.OnTap(OnBack);
        var stand = new Node("Lines", layer);
        for (var i = 0; i < emoteTextId.Length; i++)
            balloons.Add(Balloon(stand, i));
        var face = stand.Picture(110, 110);
        face.Node.Position = GameUI.OwnFace;
        face.Show(leader.AssetBundleThumb(), leader.AssetFace(true));
    }

    /// <summary>Shows the lines one after another.</summary>
    protected override void InitializeScreen()
    {
        foreach (var (index, balloon) in balloons.Index())
        {
            balloon.Scale = new(0);
            _ = this.Sequence().Pause((balloons.Count - 1 - index) * EntryStep).Then(balloon.Grow(1, 0.18f, Ease.OutBack));
        }
    }

    /// <summary>The first tap closes the screen, so a quick second tap must not send another line.</summary>
    public override bool BeforeTap(Node element) => !isOver;

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Back);
        Close();
        return Task.CompletedTask;
    }

    void Say(int line)
    {
        SoundManager.PlaySE(SE.TurnPage);
        Stage.One<EmotionManager>().SendEmotion(leaderID, emoteTextId[line], Stage.One<GameManager>().BattleData.myActor, 0, "");
        Close();
    }

    void Close()
    {
        isOver = true;
        SceneManager.RemoveScene(SceneID);
    }

    Node Balloon(Node stand, int index)
    {
        var balloon = new Node($"Icon0{index + 1}", stand)
        {
            Size = new(Width, Height), Pivot = new(0, 0), Position = new(-214, Lowest + (emoteTextId.Length - 1 - index) * Step),
        };
        balloon.Covered("balloon", Ground.Kind.Parchment).Label(Stage.One<EmotionManager>().TextOf(leaderID, emoteTextId[index]), 24).Within(Width - 60)
            .Node.Position = new Vector2(0, 10);
        _ = new Button(balloon) { WhenPressed = new() { Scale = 0.95f } };
        balloon.OnTap(() => Say(index));
        return balloon;
    }
}
