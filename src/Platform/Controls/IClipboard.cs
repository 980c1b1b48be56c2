namespace Morvesk.Platform;

/// <summary>What was copied last, in this program or another. The window puts the system's own on the stage.</summary>
public interface IClipboard
{
    string Text { get; set; }
}

/// <summary>Serves where there is no system around the stage.</summary>
sealed class OwnClipboard : IClipboard
{
    public string Text { get; set; } = "";
}

public static class ClipboardOfStage
{
    extension(Stage stage)
    {
        public IClipboard Clipboard => stage.One<IClipboard>(static _ => new OwnClipboard());
    }
}
