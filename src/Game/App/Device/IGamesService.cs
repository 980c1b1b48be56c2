namespace Morvesk;

/// <summary>The service that the device offers to all its games, with achievements for everyone to see.</summary>
public interface IGamesService
{
    GameServiceState SigninStatus { get; }

    /// <summary>Starts signing the player in. The status shows the progress.</summary>
    void SignIn();

    void ShowAchievements();

    void UnlockAchievement(string id);
}
