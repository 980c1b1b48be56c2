namespace Morvesk;

/// <summary>
/// For developers: gives every card a chosen skill or formation as its first one. Battles that begin afterwards are played with it, until the
/// master data is loaded again.
/// </summary>
sealed class SceneGameDebugMenu : SceneBase
{
    const string AbilityButton = "Button_Ability_", FormationButton = "Button_Formation_";

    readonly ScrollController list;
    readonly Node complete;

    public SceneGameDebugMenu(Node node) : base(node)
    {
        var window = Window("Every card can …", 1000);
        window.CloseButton();
        var rows = Data.Ability.GetAbility().Select(row => new Choice($"{AbilityButton}{row.ID}", $"アビリティ設定:{row.name}", row.text))
            .Concat(Data.Formation.GetFormation().Select(row => new Choice($"{FormationButton}{row.ID}", $"陣形設定:{row.name}", row.text))).ToArray();
        list = new(window.Inside, place => new DebugMenu(place, rows)) { totalItem = rows.Length, limitItem = rows.Length };
        complete = window.Node.Place(300, 90, "Complete");
        complete.Covered("panel-red", Ground.Kind.Lacquer).Heading("Done");
        complete.Active = false;
    }

    protected override async Task BeforeInitializeScreen() => await list.Init();

    public override Task OnPointerClick(Node element)
    {
        if (element.Name is "Button_Close" or "Button_Back")
            Cancel();
        else if (element.Name.NumberAfter(AbilityButton) is { } ability)
            Change(() => Data.Ability.Debug_UpdateCardDataAbility(ability));
        else if (element.Name.NumberAfter(FormationButton) is { } formation)
            Change(() => Data.Formation.Debug_UpdateCardDataFormation(formation));
        return Task.CompletedTask;
    }

    void Change(Action change)
    {
        SoundManager.PlaySE(SE.ToBattle);
        change();
        complete.Active = true;
        _ = Run(FadeComplete);
    }

    async Task FadeComplete()
    {
        await Seconds(1);
        complete.Active = false;
    }

    readonly record struct Choice(string Button, string Caption, string Text);

    sealed class DebugMenu : ScrollItemBase
    {
        readonly Choice[] choices;
        readonly Node row;
        readonly Text debugtext, explanation;

        public DebugMenu(Node list, Choice[] choices) : base(list.Place(520, 96, "Choice"))
        {
            this.choices = choices;
            row = Node.Place(520, 90);
            _ = new Button(row) { WhenPressed = new() { Scale = 0.97f } };
            _ = new CustomButtonClickEvent(row);
            var inside = row.Covered("row", Ground.Kind.Parchment).Inside(16, 8, 16, 8);
            debugtext = inside.Label("", 22).Within(480).At(Anchor.TopLeft);
            explanation = inside.Note("", 480).Aligned(TextAlign.Left).At(Anchor.TopLeft, 0, -32);
            explanation.LineSpacing = 1.1f;
        }

        public override Task AwakeItem(int num)
        {
            (row.Name, debugtext.Value, explanation.Value) = choices[num];
            return Task.CompletedTask;
        }
    }
}
