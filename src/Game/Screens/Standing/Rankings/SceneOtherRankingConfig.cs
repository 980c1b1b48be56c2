using static Morvesk.RankingDefine;
using static Morvesk.RankingKind;

namespace Morvesk;

/// <summary>Chooses a ranking. The current one doesn't change until the player confirms.</summary>
public sealed class SceneOtherRankingConfig : SceneBase
{
    readonly Node sections;
    readonly List<RankingConfigView> configViews = [];
    RankingConfig chosenConfig = null!;

    public SceneOtherRankingConfig(Node node) : base(node)
    {
        var window = Window("Boards", 960);
        window.CloseButton(Close);
        window.Content.Bottom(92).GoldButton("UpdateButton", "Show", "check", Accept, width: 400);
        sections = window.Content.RemainingSpace().ScrollList(gap: 10);
    }

    protected override Task BeforeInitializeScreen()
    {
        chosenConfig = Stage.RankingData.config;
        Add("RANKING_CONFIG_CATEGORY_TITLE_NAME", CATEGORY_BUTTON_NAME, 3,
        [
            (Masters, GetHomeText("RANKING_CONFIG_CATEGORY_TYPE_NAME_1")), (RankPoints, GetHomeText("RANKING_CONFIG_CATEGORY_TYPE_NAME_2")),
            (PointsWithLeader, GetHomeText("RANKING_CONFIG_CATEGORY_TYPE_NAME_4")), (CardUsage, GetHomeText("RANKING_CONFIG_CATEGORY_TYPE_NAME_5")),
            (BattlePoints, GetHomeText("RANKING_CONFIG_CATEGORY_TYPE_NAME_3")),
        ], static config => config.category, static (config, id) => config with { category = id });
        Add("RANKING_CONFIG_VERSION_TITLE_NAME", VERSION_BUTTON_NAME, 2,
            [(ThisMonth, GetHomeText("RANKING_CONFIG_VERSION_TYPE_NAME_1")), (LastMonth, GetHomeText("RANKING_CONFIG_VERSION_TYPE_NAME_2"))],
            static config => config.version, static (config, id) => config with { version = id });
        Add("RANKING_CONFIG_POSITION_TITLE_NAME", POSITION_BUTTON_NAME, 2,
            [(FromTheTop, GetHomeText("RANKING_CONFIG_POSITION_TYPE_NAME_1")), (AroundPlayer, GetHomeText("RANKING_CONFIG_POSITION_TYPE_NAME_2"))], static config => config.category == CardUsage ? null : config.position,
            static (config, id) => config with { position = id });
        Add("RANKING_CONFIG_GENERAL_TITLE_NAME", GENERAL_BUTTON_NAME, 2,
            [.. SD.sd_Leader.Select(static leader => (leader.card_id, leader.name))], static config => config.category == PointsWithLeader ? config.general : null,
            static (config, id) => config with { general = id });
        UpdateViews();
        return Task.CompletedTask;

        void Add(string title, string button, int columns, (int Id, string Name)[] choices, Func<RankingConfig, int?> chosen, Func<RankingConfig, int, RankingConfig> choose) =>
            configViews.Add(new(sections, GetHomeText(title), button, columns, choices, chosen, id => Choose(choose(chosenConfig, id))));
    }

    void Choose(RankingConfig config)
    {
        SoundManager.PlaySE(SE.TurnPage);
        chosenConfig = config;
        UpdateViews();
    }

    void Accept()
    {
        (Stage.RankingData.config, Stage.RankingData.reflesh) = (chosenConfig, true);
        Close();
    }

    void Close()
    {
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.RemoveScene(SceneID);
    }

    void UpdateViews() => configViews.ForEach(section => section.UpdateConfigItems(chosenConfig));
}
