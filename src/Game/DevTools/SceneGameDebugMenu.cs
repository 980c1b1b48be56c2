namespace Morvesk;

/// <summary>
/// For developers: gives every card a chosen skill or formation as its first one. Battles that begin afterwards are played with it, until the
/// master data is loaded again.
/// </summary>
sealed class SceneGameDebugMenu : SceneBase
{
    readonly ScrollController list;
    readonly Node complete;

    public SceneGameDebugMenu(Node node) : base(node)
    {
        var window = Window("Every card can …", 1000);
        window.CloseButton(Cancel);
        var rows = Data.Ability.GetAbility().Select(row => new Choice(
                $"Button_Ability_{row.ID}", $"アビリティ設定:{row.name}", row.text, () => Data.Ability.Debug_UpdateCardDataAbility(row.ID)))
            .Concat(Data.Formation.GetFormation().Select(row => new Choice(
                $"Button_Formation_{row.ID}", $"陣形設定:{row.name}", row.text, () => Data.Formation.Debug_UpdateCardDataFormation(row.ID)))).ToArray();
        window.Content.Top(64).Note("A server that judges such a battle takes it for cheating, and ends it.", 500);
        list = new(window.Content.RemainingSpace(), parent => new DebugMenu(parent, rows, Change)) { totalItem = rows.Length, limitItem = rows.Length };
        complete = window.Node.Box(300, 90, "Complete");
        complete.Panel("panel-red", Ground.Kind.Lacquer).Heading("Done");
        complete.Active = false;
    }

    protected override async Task BeforeInitializeScreen() => await list.Init();

    void Change(Action change)
    {
        SoundManager.PlaySE(SE.SpecialAccept);
        change();
        complete.Active = true;
        _ = Run(FadeComplete);
    }

    async Task FadeComplete()
    {
        await Seconds(1);
        complete.Active = false;
    }

    readonly record struct Choice(string Button, string Caption, string Text, Action OnTap);

    sealed class DebugMenu : ScrollItemBase
    {
        readonly Choice[] choices;
        readonly Node row;
        readonly Text debugText, explanation;
        int entry;

        public DebugMenu(Node list, Choice[] choices, Action<Action> change) : base(list.Box(520, 96, "Choice"))
        {
            this.choices = choices;
            row = Node.Box(520, 90);
            _ = new Button(row) { PressedLook = new() { Scale = 0.97f } };
            row.OnTap(() => change(choices[entry].OnTap));
            var content = row.Panel("row", Ground.Kind.Parchment).Inset(16, 8, 16, 8);
            debugText = content.Label("", 22).FitWidth(480).At(Anchor.TopLeft);
            explanation = content.Note("", 480).Aligned(TextAlign.Left).At(Anchor.TopLeft, 0, -32);
            explanation.LineHeight = 1.1f;
        }

        public override Task AwakeItem(int num)
        {
            entry = num;
            (row.Name, debugText.Value, explanation.Value, _) = choices[num];
            return Task.CompletedTask;
        }
    }
}
