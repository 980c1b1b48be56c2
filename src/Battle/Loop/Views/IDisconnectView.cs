namespace Morvesk;

/// <summary>Lies over the battle while somebody's connection is lost, and catches all touches.</summary>
public interface IDisconnectView
{
    void Show(string message);

    /// <summary>How long the battle still waits.</summary>
    void SetTime(string text);

    void Hide();
}
