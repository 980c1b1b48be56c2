using static Morvesk.RankingDefine;

namespace Morvesk;

/// <summary>Chooses a board. Nothing happens to the one shown before the player says so.</summary>
public sealed class SceneOtherRankingConfig : SceneBase
{
    readonly Node sections;
    readonly List<RankingConfigView> configview = [];
    RankingConfig temp_config = null!;

    public SceneOtherRankingConfig(Node node) : base(node)
    {
        var window = Window("Boards", 960);
        window.CloseButton();
        window.Inside.Bottom(92).GoldButton("UpdateButton", "Show", "check", width: 400);
        sections = window.Inside.Rest().Column(gap: 10).At(Anchor.Top);
    }

    protected override Task BeforeInitializeScreen()
    {
        temp_config = Stage.RankingData.config;
        Add("RANKING_CONFIG_CATEGORY_TITLE_NAME", CATEGORY_BUTTON_NAME, 3,
        [
            (Masters, Home("RANKING_CONFIG_CATEGORY_TYPE_NAME_1")), (RankPoints, Home("RANKING_CONFIG_CATEGORY_TYPE_NAME_2")),
            (Leaders, Home("RANKING_CONFIG_CATEGORY_TYPE_NAME_4")), (Cards, Home("RANKING_CONFIG_CATEGORY_TYPE_NAME_5")),
            (BattlePoints, Home("RANKING_CONFIG_CATEGORY_TYPE_NAME_3")),
        ], static config => config.category);
        Add("RANKING_CONFIG_VERSION_TITLE_NAME", VERSION_BUTTON_NAME, 2,
            [(ThisMonth, Home("RANKING_CONFIG_VERSION_TYPE_NAME_1")), (LastMonth, Home("RANKING_CONFIG_VERSION_TYPE_NAME_2"))], static config => config.version);
        Add("RANKING_CONFIG_POSITION_TITLE_NAME", POSITION_BUTTON_NAME, 2,
            [(FromTheTop, Home("RANKING_CONFIG_POSITION_TYPE_NAME_1")), (AroundPlayer, Home("RANKING_CONFIG_POSITION_TYPE_NAME_2"))], static config => config.category == Cards ? null : config.position);
        Add("RANKING_CONFIG_GENERAL_TITLE_NAME", GENERAL_BUTTON_NAME, 2,
            [.. SD.sd_Leader.Select(static leader => (leader.card_id, leader.name))], static config => config.category == Leaders ? config.general : null);
        Follow();
        return Task.CompletedTask;

        void Add(string title, string button, int columns, (int Id, string Name)[] choices, Func<RankingConfig, int?> chosen) =>
            configview.Add(new(sections, Home(title), button, columns, choices, chosen));
    }

    public override Task OnPointerClick(Node element)
    {
        var name = element.Name;
        SoundManager.PlaySE(SE.TurnPage);
        if (name is "Button_Back" or "Button_Close" or "UpdateButton")
        {
            if (name == "UpdateButton")
                (Stage.RankingData.config, Stage.RankingData.reflesh) = (temp_config, true);
            SceneManager.RemoveScene(SceneID);
            return Task.CompletedTask;
        }
        temp_config = temp_config with
        {
            category = name.NumberAfter(CATEGORY_BUTTON_NAME) ?? temp_config.category,
            version = name.NumberAfter(VERSION_BUTTON_NAME) ?? temp_config.version,
            position = name.NumberAfter(POSITION_BUTTON_NAME) ?? temp_config.position,
            general = name.NumberAfter(GENERAL_BUTTON_NAME) ?? temp_config.general,
        };
        Follow();
        return Task.CompletedTask;
    }

    void Follow() => configview.ForEach(section => section.UpdateConfigItems(temp_config));
}
