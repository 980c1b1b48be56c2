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
    public void SelectServer() => Add(SceneName.DebugSelectServer, Stage.One<IServerList>().Known);

    [Display(GroupName = Battle, Name = "Panel (F2)", Order = First)]
    public void BattleView() => InBattle(Stage.Instance<DebugBattleViewActive>().ActiveBattleView);

    [Display(GroupName = Battle, Name = "Worth to cards", Order = First)]
    public void WorthToCards() => InBattle(() => Priority.Update(forCards: true));

    [Display(GroupName = Battle, Name = "Worth to units", Order = First)]
    public void WorthToUnits() => InBattle(() => Priority.Update(forCards: false));

    [Display(GroupName = Battle, Name = "No worth", Order = First)]
    public void HideWorth() => InBattle(() => priority.Alive()?.Hide());

    [Display(GroupName = Battle, Name = "Skills", Order = First)]
    public void Skills() => Add(SceneName.DebugGameMenu);

    [Display(GroupName = Battle, Name = "Fields", Order = First)]
    public void Fields() => InBattle(() => Launch(async () =>
    {
        if (fields.Alive() is null)
        {
            fields = new(Stage.One<BattleLayers>().Shows) { debug = true };
            await fields.AllStageSetAsync();
        }
        fields!.StageScrollActive();
    }));

    DebugAIPriority Priority => priority.Alive() ?? (priority = new(Stage.One<BattleLayers>().Board));

    void Add(string screen, object? argument = null)
    {
        SceneManager.AddScene(screen, argument);
        Stage.Instance<DebugConsole>().Close();
    }

    void InBattle(Action act)
    {
        if (SceneManager.GetCurrentScene() is not SceneGame { IsCompleteInitialize: true })
        {
            Tell("There is no battle.");
            return;
        }
        act();
        Stage.Instance<DebugConsole>().Close();
    }
}
