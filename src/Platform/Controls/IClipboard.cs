namespace Morvesk.Platform;

/// <summary>The text copied last, in this program or another. The window provides the system's clipboard.</summary>
public interface IClipboard
{
    string Text { get; set; }
}

/// <summary>Used on stages without a window.</summary>
sealed class InMemoryClipboard : IClipboard
{
    public string Text { get; set; } = "";
}

public static class ClipboardStageExtensions
{
    extension(Stage stage)
    {
        public IClipboard Clipboard => stage.GetOrAdd<IClipboard>(static _ => new InMemoryClipboard());
    }
}
