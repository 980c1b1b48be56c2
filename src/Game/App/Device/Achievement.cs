namespace Morvesk;

/// <summary>Shows the player's missions as achievements of the device's games service.</summary>
public sealed class Achievement(Stage stage)
{
    const float Timeout = 10;

    IGamesService Service => stage.GetOrAdd<IGamesService>(static _ => new NoGamesService());

    /// <summary>Whether the device has such a service at all.</summary>
    public bool HasService => Service is not NoGamesService;

    /// <summary>Whether the player is signed in.</summary>
    public bool IsAllOK() => Service.SigninStatus == GameServiceState.SIGNIN;

    /// <summary>Signs the player in and remembers the outcome for the next start. A service that fails or stays silent counts as signed out.</summary>
    public async Task SignIn()
    {
        // Before reading the settings: the player may change some while the service takes its time.
        var isSignedIn = await TrySignIn();
        var settings = stage.LocalStore.GetSetting();
        settings.android_signin = isSignedIn ? 1 : 0;
        stage.LocalStore.SetSetting(settings);
    }

    /// <summary>Opens the list of achievements.</summary>
    public void Show() => Service.ShowAchievements();

    /// <summary>Unlocks the achievement that belongs to a mission, if it has one. Unlocking it again does no harm.</summary>
    public void CheckOneAchievement(int missionid)
    {
        if (stage.Data.Mission.GetMissionInfo(missionid).android_achievement_id is { Length: > 0 } id)
            Service.UnlockAchievement(id);
    }

    async Task<bool> TrySignIn()
    {
        try
        {
            Service.SignIn();
            return await Within(Timeout, Until(() => Service.SigninStatus != GameServiceState.CONNECTING)) && IsAllOK();
        }
        catch (Exception error) when (error is not RoutineEndedException)
        {
            stage.Log.Write("games service", error.Message);
            return false;
        }
    }
}
