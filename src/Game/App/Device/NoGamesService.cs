namespace Morvesk;

/// <summary>Stands in on devices that have no such service: nobody is ever signed in.</summary>
sealed class NoGamesService : IGamesService
{
    public GameServiceState SigninStatus => GameServiceState.SIGNOUT;

    public void SignIn() { }

    public void ShowAchievements() { }

    public void UnlockAchievement(string id) { }
}
