using System.Globalization;
using Lib;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Hurries a battle, looks at it from elsewhere and changes it. What changes it is off wherever a server judges.</summary>
sealed class BattleDebugView : BattlePart
{
    readonly TextField createCardInput;

    public BattleDebugView(Node battle) : base(new Node("BattleDebugView", battle).Fill())
    {
        _ = new OwnTaps(Node);
        _ = new Canvas(Node) { Order = DrawingOrder.Console - 2 };
        var board = Node.Place(620, 660, "Panel").At(Anchor.Top, 0, -8).Board();
        board.RoundButton("Button_CloseView", "close", Node.Destroy, style: ButtonStyle.Red, size: 60).At(Anchor.TopRight, 6, 6);
        var list = board.Column(gap: 8).At(Anchor.TopLeft, 0, -4);
        Row(list, 3, ("Speed1", "Speed 1", () => Stage.Clock.Scale = 1), ("Speed2", "Speed 2", () => Stage.Clock.Scale = 2), ("Speed4", "Speed 4", () => Stage.Clock.Scale = 4));
        var camera = new MainCameraView(Node);
        Row(list, 3, ("Fps30", "30 frames", () => Stage.FrameRate = 30), ("Fps60", "60 frames", () => Stage.FrameRate = 60), ("Camera", "Camera", camera.ChangeView));

        var changes = new List<PushButton>();
        changes.AddRange(Row(list, 3, [.. Enumerable.Range(1, 3).Select(lesson => ($"Lesson{lesson}", $"Lesson {lesson}", (Action)(() => TutorialManager.BeginLesson(lesson))))]));
        changes.AddRange(Row(list, 3, [.. Enumerable.Range(1, 3).Select(temper => ($"Temper{temper}", $"Temper {temper}", (Action)(() => PlayAgain(temper))))]));
        var card = list.Place(560, 70, "Card");
        createCardInput = card.Input("ID of a card", 9, 260).At(Anchor.Left);
        createCardInput.Accepts = char.IsAsciiDigit;
        changes.Add(card.FlatButton("Button_CreateCard", "Into the hand", "", CreateCard, 270, 62).At(Anchor.Right));
        changes.AddRange(Row(list, 3, ("OneDraw", "I draw", () => Draw(BattleData.myActor)), ("OtherOneDraw", "He draws", () => Draw(BattleData.enemyActor)), ("Victory", "Victory", Win)));
        Row(list, 3, ("CheckData", "Check data", SaveCheckData));
        foreach (var button in changes)
            button.Interactable = !IsJudged;
    }

    QaGameManager Manager => GameManager.game;

    /// <summary>Lessons are judged by nobody, and the gallery has no server.</summary>
    bool IsJudged => !Manager.IsTutorial && BattleServer is RPCBattle;

    static PushButton[] Row(Node list, int columns, params (string Name, string Label, Action Act)[] buttons)
    {
        var row = list.Grid(180, 60, columns, gap: 10);
        return [.. buttons.Select(button => row.FlatButton($"Button_{button.Name}", button.Label, "", button.Act, 180, 60))];
    }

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

    /// <summary>The engine works beside its operations here, and what it records is shown like anything else.</summary>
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

    void PlayAgain(int temper)
    {
        var start = Json.Read<battle_init_data>(Json.WriteUtf8(Manager.data.init));
        start.decks[(int)BattleData.enemyActor].ai = (short)temper;
        DATA.battleinit = start;
        SceneManager.SetScene(SceneName.SceneGame);
    }

    /// <summary>With both anybody can play the battle again.</summary>
    void SaveCheckData()
    {
        var name = $"battle-{Stage.Clock.Local:yyyyMMdd-HHmmss}.json";
        Stage.KztDebug.WriteToFile(name, Json.Write(new CheckData(Manager.data.init, Manager.GetAllOperations().ToReportOperations())), append: false);
        Stage.Log.Write("debug", $"saved as {Stage.KztDebug.PathOf(name)}");
    }

    sealed record CheckData(battle_init_data Start, ReportOperation[] Operations);
}
