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

    readonly Random dice = new(seed);
    readonly Queue<Input> gesture = [];
    double rest;

    /// <summary>Finishes the current gesture, and then holds still.</summary>
    public bool IsAsked { get; set; }

    public bool HoldsStill => IsAsked && gesture.Count == 0 && !Stage.Pointer.IsDown;

    bool IsOnTurn => BattleData.turnPlayer == BattleData.myActor && BattleData.isTurnEnd && InitializeDraw.CheckFinish();

    protected override void OnUpdate()
    {
        if (gesture.TryDequeue(out var input))
            Stage.Inputs.Add(input);
        else if (!IsAsked && Stage.Clock.RealNow >= rest)
            Act();
    }

    void Act()
    {
        rest = Stage.Clock.RealNow + dice.NextDouble() * (dice.Next(500) == 0 ? 2 * GameManager.TURN_TIME_SEC : 0.6);
        if (Stage.Instance<SceneManager>().GetCurrentScene()?.SceneID != SceneName.SceneGame)
            Tap(Input.Down(Key.Escape), Input.Up(Key.Escape)); // it never gives up
        else if (InitializeDraw.IsMarking)
            InitializeDraw.Accept();
        else if (dice.Next(20) == 0)
            EmotionManager.SendEmotion(GameManager.GetMyLeader().GetCardData().ID, Emotes[dice.Next(Emotes.Length)], BattleData.myActor, 0, "");
        else if (dice.Next(2) == 0 || !IsOnTurn)
            Drag();
        else
            Move();
    }

    void Move()
    {
        if (BattleOperationCore.WaitOperation)
            return;
        var move = new NewAI(GameManager.game, BattleData.myActor).DoOperation();
        if (TargetUI.TapActive)
            TargetUI.CloseTargetUI();
        if (move is null or OpTurnEnd)
            GameManager.EndTurn();
        else
            BattleOperationCore.OperationCore(move);
    }

    void Drag()
    {
        var (from, to) = (Somewhere(), Somewhere());
        gesture.Enqueue(Input.Press(from));
        for (var step = dice.Next(4); step > 0; step--)
            gesture.Enqueue(dice.Next(8) == 0 ? Mishap() : Input.Move(Vector2.Lerp(to, from, step / 4f)));
        if (dice.Next(3) > 0)
            gesture.Enqueue(Input.Move(to));
        gesture.Enqueue(Input.Release(to));
    }

    /// <summary>Another finger or button, the wheel, a way out of the window, another window in front, or one of another size.</summary>
    Input Mishap() => dice.Next(6) switch
    {
        0 => Input.Press(Somewhere()),
        1 => Input.Press(Somewhere(), PointerButton.Right),
        2 => Input.Turn(Somewhere(), dice.Next(-3, 4)),
        3 => Input.Move(3 * Somewhere() - Stage.Window.Pixels),
        4 => new(InputKind.FocusLost),
        _ => Input.Resize(Sizes[dice.Next(Sizes.Length)]),
    };

    /// <summary>On the board or in the hand, and now and then on a button.</summary>
    Vector2 Somewhere() => Stage.Window.ToPixels(dice.Next(8) == 0
        ? new(dice.Next(-320, 320), dice.Next(-568, 568)) : new(dice.Next(-290, 290), dice.Next(-520, 300)));

    void Tap(params ReadOnlySpan<Input> inputs)
    {
        foreach (var input in inputs)
            gesture.Enqueue(input);
    }
}
