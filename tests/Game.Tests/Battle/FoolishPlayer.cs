using System.Numerics;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>
/// Plays as nobody should: between moves that make sense it drags anything anywhere, taps at the wrong moment, adds a second finger, talks, and
/// at times leaves all to the clock. It never waits for what is still being shown.
/// </summary>
sealed class FoolishPlayer(Node node, int seed) : BattlePart(node)
{
    static readonly string[] Emotes = ["Emo_1", "Emo_4", "Emo_7"];
    static readonly Vector2[] Sizes = [new(640, 1136), new(360, 640), new(1280, 800)];

    readonly Random random = new(seed);
    readonly Queue<Input> gesture = [];
    double nextActionTime;

    /// <summary>Finishes the current gesture, and then holds still.</summary>
    public bool ShouldPause { get; set; }

    public bool IsPaused => ShouldPause && gesture.Count == 0 && !Stage.Pointer.IsDown;

    bool IsMyTurn => BattleData.turnPlayer == BattleData.myActor && BattleData.isTurnEnd && InitializeDraw.CheckFinish();

    protected override void OnUpdate()
    {
        if (gesture.TryDequeue(out var input))
            Stage.Inputs.Add(input);
        else if (!ShouldPause && Stage.Clock.RealNow >= nextActionTime)
            Act();
    }

    void Act()
    {
        nextActionTime = Stage.Clock.RealNow + random.NextDouble() * (random.Next(500) == 0 ? 2 * GameManager.TURN_TIME_SEC : 0.6);
        if (Stage.Instance<SceneManager>().GetCurrentScene()?.SceneID != SceneName.SceneGame)
            Enqueue(Input.KeyDown(Key.Escape), Input.KeyUp(Key.Escape)); // it never gives up
        else if (InitializeDraw.CanMarkCards)
            InitializeDraw.Accept();
        else if (random.Next(20) == 0)
            EmotionManager.SendEmotion(GameManager.GetMyLeader().GetCardData().ID, Emotes[random.Next(Emotes.Length)], BattleData.myActor, 0, "");
        else if (random.Next(2) == 0 || !IsMyTurn)
            Drag();
        else
            MakeMove();
    }

    void MakeMove()
    {
        if (BattleOperationCore.WaitOperation)
            return;
        var move = new NewAI(GameManager.game, BattleData.myActor).DoOperation();
        if (TargetUI.TapActive)
            TargetUI.CloseTargetUI();
        if (move is null or OpTurnEnd)
            GameManager.EndMyTurn();
        else
            BattleOperationCore.OperationCore(move);
    }

    void Drag()
    {
        var (from, to) = (PickPoint(), PickPoint());
        gesture.Enqueue(Input.Press(from));
        for (var step = random.Next(4); step > 0; step--)
            gesture.Enqueue(random.Next(8) == 0 ? PickMishap() : Input.Move(Vector2.Lerp(to, from, step / 4f)));
        if (random.Next(3) > 0)
            gesture.Enqueue(Input.Move(to));
        gesture.Enqueue(Input.Release(to));
    }

    /// <summary>Another finger or button, the wheel, a way out of the window, another window in front, or one of another size.</summary>
    Input PickMishap() => random.Next(6) switch
    {
        0 => Input.Press(PickPoint()),
        1 => Input.Press(PickPoint(), PointerButton.Right),
        2 => Input.TurnWheel(PickPoint(), random.Next(-3, 4)),
        3 => Input.Move(3 * PickPoint() - Stage.Window.PixelSize),
        4 => new(InputKind.FocusLost),
        _ => Input.Resize(Sizes[random.Next(Sizes.Length)]),
    };

    /// <summary>On the board or in the hand, and now and then on a button.</summary>
    Vector2 PickPoint() => Stage.Window.ToPixels(random.Next(8) == 0
        ? new(random.Next(-320, 320), random.Next(-568, 568)) : new(random.Next(-290, 290), random.Next(-520, 300)));

    void Enqueue(params ReadOnlySpan<Input> inputs)
    {
        foreach (var input in inputs)
            gesture.Enqueue(input);
    }
}
