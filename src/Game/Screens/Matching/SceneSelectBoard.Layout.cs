using static Morvesk.BattleSettings;

namespace Morvesk;

partial class SceneSelectBoard
{
    const float Height = 880;

    readonly Image stageImage;
    readonly Text stageName;
    readonly Toggle[] difficulties;
    readonly Toggle[] sizes;
    readonly Node difficultyPanel;

    public SceneSelectBoard(Node node) : base(node)
    {
        var window = Window("Field and size", Height);
        window.CloseButton(Close);
        var content = window.Content;
        content.Bottom(92).GoldButton("Button_Ok", "Go on", "check", Accept, width: 400);

        // The field: a tap opens the list of all fields.
        var field = content.Top(300, gap: 18).Box(500, 300, "Button_MapChange");
        stageImage = field.Picture(484, 282).At(0, 3);
        stageImage.TakesInput = true;
        field.Picture("frame-picture@500x300", 500, 300);
        _ = new Button(field) { PressedLook = new() { Scale = 0.98f } };
        field.OnTap(ChooseField);
        _ = new Ground(field, Ground.Kind.Picture);
        stageName = field.Label("", 30).FitWidth(330).At(Anchor.BottomLeft, 26, 24);
        field.Icon("edit", 44).At(Anchor.BottomRight, -26, 26);

        var sizeRow = content.Top(222).Row(16);
        sizes = GroupToggles(
            AddSizeToggle("Button_S", "field-small", "Small", 3),
            AddSizeToggle("Button_M", "field-medium", "Medium", 4),
            AddSizeToggle("Button_L", "field-large", "Large", 5));

        difficultyPanel = content.Top(102);
        difficultyPanel.Top(34, gap: 6).Heading("The computer plays");
        var difficultyRow = difficultyPanel.Top(62).Row(22);
        difficulties = GroupToggles(
            difficultyRow.RadioButton("Button_D1", "lightly", () => ChooseDifficulty(DIFFICULTY.EASY), 152),
            difficultyRow.RadioButton("Button_D2", "well", () => ChooseDifficulty(DIFFICULTY.NORMAL), 122),
            difficultyRow.RadioButton("Button_D3", "fiercely", () => ChooseDifficulty(DIFFICULTY.HARD), 152));

        Toggle AddSizeToggle(string name, string picture, string text, int boardtype)
        {
            var size = sizeRow.Box(158, 216, name);
            var toggle = new Toggle(size) { TogglesOnClick = false, PressedLook = new() { Scale = 0.97f }, Mark = size.Picture("cursor", 168, 226).Node };
            _ = new HitArea(size);
            size.OnTap(() => ChooseSize(boardtype));
            size.Picture(picture, 132, 154).At(Anchor.Top, 0, -8);
            size.Label(text, 23).At(Anchor.Bottom, 0, 10);
            return toggle;
        }

        static Toggle[] GroupToggles(params Toggle[] toggles)
        {
            var group = new ToggleGroup();
            foreach (var toggle in toggles)
                toggle.Group = group;
            return toggles;
        }
    }
}
