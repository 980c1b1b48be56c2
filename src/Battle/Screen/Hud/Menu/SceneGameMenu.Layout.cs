namespace Morvesk;

partial class SceneGameMenu
{
    readonly Text stageName;
    readonly Image stageWeather;
    readonly MenuPlayer player, enemy;
    readonly SettingsPanel settings;

    public SceneGameMenu(Node node) : base(node)
    {
        var subtitle = GameManager.BattleData.Subtitle;
        var window = Window(GetGameText("GAME_MENU"), subtitle is "" ? 900 : 964);
        var page = window.Content;
        var about = page.Top(subtitle is "" ? 54 : 118).Column(gap: 4);
        var field = about.Row(8);
        stageWeather = field.Picture(54, 54);
        stageName = field.Heading().FitWidth(400);
        if (subtitle is not "")
            about.Paragraph(subtitle, 510, 23);
        var players = page.Top(118, gap: 0);
        player = new(players.Left(255));
        enemy = new(players.Right(255));
        page.Top(16, gap: 4).Picture("divider", 510, 16);

        var footer = page.Bottom(92).Row();
        footer.DarkButton("Button_Back", GetGameText("GAMEMENU_BACK"), "back", Close, 250);
        footer.RedButton("Button_Retire", GetGameText(GameManager.game.IsTutorial ? "GAMEMENU_SKIP" : "GAME_MENU_RETIRE"), "gate", ConfirmRetire, 250);
        settings = new(page.RemainingSpace(), isBattle: true);
    }
}
