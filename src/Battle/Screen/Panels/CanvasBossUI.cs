using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The faces of both leaders, and their speech balloons.</summary>
sealed class CanvasBossUI : BattlePart
{
    const float SecondsToRead = 3;

    readonly LeaderFace bossFaceB, bossFaceT;
    readonly Balloon bossMessageB, bossMessageT;
    Routine? message;

    public CanvasBossUI(Node node) : base(node)
    {
        Stage.Register(this);
        var other = new Vector2(-254, 494);
        AddGlow(other, Color.Hex(0x8FB4FF));
        AddGlow(GameUI.OwnFacePosition, Color.Hex(0xFFB060));
        bossFaceT = new(node, "Face_Other", 120, other);
        bossFaceB = new(node, "EmotionArea", 110, GameUI.OwnFacePosition);
        _ = new Button(bossFaceB.Node) { PressedLook = new() { Scale = 0.95f } };
        bossFaceB.Node.OnTap(OpenEmotes);
        bossMessageT = new(node, other + new Vector2(54, -22), isAbove: false);
        bossMessageB = new(node, GameUI.OwnFacePosition + new Vector2(44, 34), isAbove: true);
        SetEmotesEnabled(false);

        void AddGlow(Vector2 position, Color colour)
        {
            var glow = node.Picture("glow-lamp", 230, 230);
            (glow.Node.Position, glow.Blend, glow.Tint) = (position, Blend.Additive, colour with { A = 0.45f });
        }
    }

    /// <summary>Called once both leaders exist.</summary>
    public void Initialize()
    {
        bossFaceB.SetLeader(GameManager.GetMyLeader());
        bossFaceT.SetLeader(GameManager.GetLeader(BattleData.enemyActor));
    }

    void OpenEmotes()
    {
        // "Back" on a large card lies in front of the face.
        if (Stage.Pointer.IsStray || GameManager.IsTutorial())
            return;
        Stage.Get<BattleInput>().Reset();
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.AddScene(SceneName.SceneGameEmotion);
    }

    public void SetOpponentVisible(bool show) => bossFaceT.Node.Active = show;

    /// <summary>Sets whether a tap on the player's leader opens the emotes.</summary>
    public void SetEmotesEnabled(bool active) => bossFaceB.Node.Get<Image>()!.TakesInput = active;

    /// <summary>Shows a message. It replaces one that is still being read.</summary>
    /// <param name="name">Replaces {0} in the message.</param>
    public void SetBossMessage(string message, Actor actor, string name)
    {
        this.message?.Stop();
        var balloon = actor == BattleData.myActor ? bossMessageB : bossMessageT;
        balloon.Say(name.Length > 0 ? message.Replace("{0}", name) : message);
        this.message = Run(async () =>
        {
            await Seconds(SecondsToRead);
            bossMessageB.Hide();
            bossMessageT.Hide();
        });
    }
}
