namespace Morvesk;

/// <summary>Keeps the player's hands off the battle. It does not count: one release frees, however often it was locked.</summary>
public interface IGameLock
{
    void SetMask();

    void ReleaseMask();
}
