namespace Morvesk;

/// <summary>Blocks all input to the battle. Locks don't add up: one release ends them all.</summary>
public interface IGameLock
{
    void SetMask();

    void ReleaseMask();
}
