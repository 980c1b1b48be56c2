using System.ComponentModel.DataAnnotations;

namespace Morvesk;

// Buttons that open other tools.
partial class DebugOptions
{
    const string Screens = "Screens", Battle = "Battle";

    /// <summary>The tools that are needed most come first.</summary>
    const int First = -1;

    DebugAIPriority? priority;
    BattleDebugManager? fields;

    [Display(GroupName = Screens, Name = "Workshop", Order = First)]
    public void HomeMenu() => Add(SceneName.DebugHomeMenu);

    [Display(GroupName = Screens, Name = "Servers", Order = First)]
    public void SelectServer() => Add(SceneName.DebugSelectServer, Stage.Get<IServerList>().Servers);

    [Display(GroupName = Battle, Name = "Panel (F2)", Order = First)]
    public void BattleView() => RunInBattle(Stage.Instance<DebugBattleViewActive>().ActiveBattleView);

    [Display(GroupName = Battle, Name = "Worth to cards", Order = First)]
    public void WorthToCards() => RunInBattle(() => Priority.Update(forCards: true));

    [Display(GroupName = Battle, Name = "Worth to units", Order = First)]
    public void WorthToUnits() => RunInBattle(() => Priority.Update(forCards: false));

    [Display(GroupName = Battle, Name = "No worth", Order = First)]
    public void HideWorth() => RunInBattle(() => priority.Alive()?.Hide());

    [Display(GroupName = Battle, Name = "Skills", Order = First)]
    public void Skills() => Add(SceneName.DebugGameMenu);

    [Display(GroupName = Battle, Name = "Fields", Order = First)]
    public void Fields() => RunInBattle(() => RunGuarded(async () =>
    {
        if (fields.Alive() is null)
        {
            fields = new(Stage.Get<BattleLayers>().Overlay) { debug = true };
            await fields.AllStageSetAsync();
        }
        fields!.StageScrollActive();
    }));

    DebugAIPriority Priority => priority.Alive() ?? (priority = new(Stage.Get<BattleLayers>().Board));

    void Add(string screen, object? argument = null)
    {
        SceneManager.AddScene(screen, argument);
        Stage.Instance<DebugConsole>().Close();
    }

    void RunInBattle(Action action)
    {
        if (SceneManager.GetCurrentScene() is not SceneGame { IsCompleteInitialize: true })
        {
            LogText("There is no battle.");
            return;
        }
        action();
        Stage.Instance<DebugConsole>().Close();
    }
}
