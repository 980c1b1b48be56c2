using System.Globalization;
using Lib;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Changes a battle's speed, camera and course. Buttons that change its course are disabled when a server judges it.</summary>
sealed class BattleDebugView : BattlePart
{
    readonly TextField createCardInput;

    public BattleDebugView(Node battle) : base(new Node("BattleDebugView", battle).Fill())
    {
        _ = new AlwaysClickable(Node);
        _ = new Canvas(Node) { Order = DrawingOrder.Console - 2 };
        var list = Node.Box(628, 326, "Panel").At(Anchor.Top, 0, -4).Board().Column(gap: 4).At(Anchor.Top, 0, 2);
        var camera = new MainCameraView(Node);
        AddRow(list, ("Speed1", "Speed 1", () => Stage.Clock.Scale = 1), ("Speed2", "Speed 2", () => Stage.Clock.Scale = 2),
            ("Speed4", "Speed 4", () => Stage.Clock.Scale = 4), ("Camera", "Camera", camera.ChangeView));
        AddRow(list, ("Fps30", "30 frames", () => Stage.FrameRate = 30), ("Fps60", "60 frames", () => Stage.FrameRate = 60),
            ("CheckData", "Check data", SaveCheckData), ("CloseView", "Close", Node.Destroy));

        PushButton[] restrictedButtons =
        [
            .. AddRow(list, CreateLessonButton(1), CreateLessonButton(2), CreateLessonButton(3), ("Victory", "Victory", Win)),
            .. AddRow(list, CreatePlayStyleButton(1), CreatePlayStyleButton(2), CreatePlayStyleButton(3), ("OneDraw", "I draw", () => Draw(BattleData.myActor))),
            .. AddRow(list, ("OtherOneDraw", "They draw", () => Draw(BattleData.enemyActor)), ("CreateCard", "Give card", CreateCard)),
        ];
        // Next to the last button, which uses it.
        createCardInput = restrictedButtons[^1].Node.Parent!.Input("ID of a card", 9, 288);
        createCardInput.Accepts = char.IsAsciiDigit;
        foreach (var button in restrictedButtons)
            button.Interactable = !HasReferee;
    }

    QaGameManager Manager => GameManager.game;

    /// <summary>No server judges lessons, and the gallery has none.</summary>
    bool HasReferee => !Manager.IsTutorial && BattleServer is RPCBattle;

    static PushButton[] AddRow(Node list, params (string Name, string Label, Action OnTap)[] buttons)
    {
        var row = list.Row(6);
        return [.. buttons.Select(button => row.FlatButton($"Button_{button.Name}", button.Label, "", button.OnTap, 141, 50))];
    }

    (string, string, Action) CreateLessonButton(int number) => ($"Lesson{number}", $"Lesson {number}", () => Stage.TutorialManager.StartLesson(number));

    /// <summary>Restarts the battle with another character for the computer.</summary>
    (string, string, Action) CreatePlayStyleButton(int number) => ($"Temper{number}", $"Temper {number}", () => Restart(number));

    void CreateCard()
    {
        if (int.TryParse(createCardInput.Value.Value, CultureInfo.InvariantCulture, out var id) && Data.Card.GetCardData(id) is not null)
            Change(() => Manager.data.players[BattleData.myActor].TokenDraw(Manager.data.CreateCard(id, BattleData.myActor)));
    }

    void Draw(Actor side)
    {
        var player = Manager.data.players[side];
        if (player.deck.Length > 0)
            Change(player.CardDraw);
    }

    /// <summary>The engine acts without an operation here, but its records are shown as usual.</summary>
    void Change(Action work)
    {
        work();
        BattleCommandManager.Add(Manager.GetResult());
    }

    void Win()
    {
        if (Manager.IsTutorial)
            GameManager.Tutorial?.TutorialSkip();
        BattleOperationCore.OperationCore(new OpRetire(BattleData.enemyActor, 0));
        Node.Destroy();
    }

    void Restart(int playStyle)
    {
        var start = Json.Read<battle_init_data>(Json.WriteUtf8(Manager.data.init));
        start.decks[(int)BattleData.enemyActor].ai = (short)playStyle;
        DATA.battleinit = start;
        SceneManager.SetScene(SceneName.SceneGame);
    }

    void SaveCheckData()
    {
        var name = $"battle-{Stage.Clock.LocalNow:yyyyMMdd-HHmmss}.json";
        Stage.KztDebug.WriteToFile(name, Json.Write(new BattleCheckData(Manager)), append: false);
        Stage.Log.Write("debug", $"saved as {Stage.KztDebug.GetPath(name)}");
    }
}
