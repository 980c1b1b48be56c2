using System.Numerics;

namespace Morvesk;

/// <summary>The lines that the player's leader can say, each in a balloon above the leader's face.</summary>
public sealed class SceneGameEmotion : SceneBase
{
    const float Width = 470, Height = 84, Step = 88, MinY = -214, EntryDelay = 0.03f;

    readonly List<Node> balloons = [];
    readonly int leaderID;
    readonly string[] emoteTextId;
    bool isClosed;

    public SceneGameEmotion(Node node) : base(node)
    {
        var leader = Stage.Get<GameManager>().GetMyLeader().GetCardData();
        leaderID = leader.ID;
        emoteTextId = [.. SD.sd_Emotion.Where(line => line.leader_id == leaderID && line.text_id.StartsWith("Emo_")).Select(line => line.text_id)];
        var layer = Layer(SceneTweenType.NONE);
        var shade = new Node("Button_Bg", layer).Fill();
        new Image(shade).Show("", "mask-dim");
        shade.OnTap(OnBack);
        var lines = new Node("Lines", layer);
        for (var i = 0; i < emoteTextId.Length; i++)
            balloons.Add(CreateBalloon(lines, i));
        var face = lines.Picture(110, 110);
        face.Node.Position = GameUI.OwnFacePosition;
        face.Show(leader.AssetBundleThumb(), leader.AssetFace(true));
    }

    /// <summary>Shows the lines one after another.</summary>
    protected override void InitializeScreen()
    {
        foreach (var (index, balloon) in balloons.Index())
        {
            balloon.Scale = new(0);
            _ = this.Sequence().Pause((balloons.Count - 1 - index) * EntryDelay).Then(balloon.ScaleTo(1, 0.18f, Ease.OutBack));
        }
    }

    /// <summary>The first tap closes the screen, so a quick second tap must not send another line. Nor must a double tap that opens it close it.</summary>
    public override bool AcceptTap(Node element) => !isClosed && !Stage.Pointer.IsStray;

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Back);
        Close();
        return Task.CompletedTask;
    }

    void SendLine(int line)
    {
        SoundManager.PlaySE(SE.TurnPage);
        Stage.Get<EmotionManager>().SendEmotion(leaderID, emoteTextId[line], Stage.Get<GameManager>().BattleData.myActor, 0, "");
        Close();
    }

    void Close()
    {
        isClosed = true;
        SceneManager.RemoveScene(SceneID);
    }

    Node CreateBalloon(Node parent, int index)
    {
        var balloon = new Node($"Icon0{index + 1}", parent)
        {
            Size = new(Width, Height), Pivot = new(0, 0), Position = new(-214, MinY + (emoteTextId.Length - 1 - index) * Step),
        };
        balloon.Panel("balloon", Ground.Kind.Parchment).Label(Stage.Get<EmotionManager>().GetText(leaderID, emoteTextId[index]), 24).FitWidth(Width - 60)
            .Node.Position = new Vector2(0, 10);
        _ = new Button(balloon) { PressedLook = new() { Scale = 0.95f } };
        balloon.OnTap(() => SendLine(index));
        return balloon;
    }
}
