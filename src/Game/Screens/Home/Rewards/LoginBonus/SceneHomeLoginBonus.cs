namespace Morvesk;

/// <summary>Opens the sheets of today's login bonuses one after another, and then unread news. It shows nothing itself.</summary>
public sealed class SceneHomeLoginBonus(Node node) : SceneBase(node)
{
    int loginBonusIndex;
    bool isNewsPending = true;

    protected override Task BeforeInitializeScreen() => ViewLoginBonus();

    public override void UpdateScene()
    {
        loginBonusIndex++;
        RunGuarded(ViewLoginBonus);
    }

    async Task ViewLoginBonus()
    {
        for (; loginBonusIndex < DATA.login_bonus?.Length; loginBonusIndex++)
        {
            if (await Open(DATA.login_bonus[loginBonusIndex]))
                return;
        }
        if (isNewsPending)
        {
            isNewsPending = false;
            if (await Stage.TryLoadUnseenNews())
            {
                SceneManager.AddScene(SceneName.SceneInformation, DATA.information);
                return;
            }
        }
        DATA.login_bonus = null;
        SceneManager.RemoveScene(SceneID);
    }

    /// <summary>Skips a sheet that can't be shown: the player gets the gift anyway.</summary>
    async Task<bool> Open(login_bonus bonus)
    {
        try
        {
            await SceneManager.AddSceneCoroutine(SceneName.SceneLoginBonusNormal, bonus);
            return true;
        }
        catch (Exception error) when (error is not (RoutineEndedException or SceneTitleException))
        {
            Stage.Log.Error($"the sheet of login bonus {bonus.id}", error);
            return false;
        }
    }
}
