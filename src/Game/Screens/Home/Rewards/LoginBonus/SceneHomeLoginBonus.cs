namespace Morvesk;

/// <summary>Shows the sheets of today's login bonuses one after the other, and then unread news. Nothing of it is seen itself.</summary>
public sealed class SceneHomeLoginBonus(Node node) : SceneBase(node)
{
    int loginBonusIndex;
    bool showsInformation = true;

    protected override Task BeforeInitializeScreen() => ViewLoginBonus();

    public override void UpdateScene()
    {
        loginBonusIndex++;
        Launch(ViewLoginBonus);
    }

    async Task ViewLoginBonus()
    {
        for (; loginBonusIndex < DATA.login_bonus?.Length; loginBonusIndex++)
        {
            if (await Open(DATA.login_bonus[loginBonusIndex]))
                return;
        }
        if (showsInformation)
        {
            showsInformation = false;
            if (await Stage.HasNewsToTell())
            {
                SceneManager.AddScene(SceneName.SceneInformation, DATA.information);
                return;
            }
        }
        DATA.login_bonus = null;
        SceneManager.RemoveScene(SceneID);
    }

    /// <summary>The gift is the player's in any case, so a sheet that cannot be shown holds nobody up.</summary>
    async Task<bool> Open(login_bonus bonus)
    {
        try
        {
            await SceneManager.AddSceneCoroutine(SceneName.SceneLoginBonusNormal, bonus);
            return true;
        }
        catch (Exception error) when (error is not (RoutineEnded or SceneTitleException))
        {
            Stage.Log.Error($"the sheet of login bonus {bonus.id}", error);
            return false;
        }
    }
}
