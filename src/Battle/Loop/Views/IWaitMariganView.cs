namespace Morvesk;

public interface IWaitMariganView
{
    /// <summary>After a moment, shows that the opponent is not ready.</summary>
    void UpdateWaitMarigan(bool flag);
}
