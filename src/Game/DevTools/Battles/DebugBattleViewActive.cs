namespace Morvesk;

/// <summary>Opens and closes the debug panel of a battle, also with F2.</summary>
sealed class DebugBattleViewActive(Node node) : SingletonComponent<DebugBattleViewActive>(node)
{
    BattleDebugView? battleView;

    public void ActiveBattleView()
    {
        if (battleView.Alive() is { } open)
            open.Node.Destroy();
        else if (SceneManager.GetCurrentScene() is SceneGame { IsCompleteInitialize: true } battle)
            battleView = new(battle.Node);
    }

    protected override void OnUpdate()
    {
        foreach (var input in Stage.Inputs.ThisFrame)
        {
            if (input is { Kind: InputKind.KeyPressed, Key: Key.F2, IsRepeat: false })
                ActiveBattleView();
        }
    }
}
