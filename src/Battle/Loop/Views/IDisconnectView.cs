namespace Morvesk;

/// <summary>Covers the battle while somebody's connection is lost, and catches all touches.</summary>
public interface IDisconnectView
{
    void Show(string message);

    /// <summary>Shows how long the battle will still wait.</summary>
    void SetTime(string text);

    void Hide();
}
