namespace Morvesk;

public interface IWaitMariganView
{
    /// <summary>Says that the opponent is not ready yet, if that lasts.</summary>
    void UpdateWaitMarigan(bool flag);
}
