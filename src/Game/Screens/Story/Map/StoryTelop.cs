using System.Numerics;

namespace Morvesk;

/// <summary>A strip with a short text that slides across the screen.</summary>
public sealed class StoryTelop : GameComponent
{
    const float SlideDistance = 1000, SlideTime = 0.3f, ReadingTime = 2;

    readonly Text dispMessage;

    public StoryTelop(Node node) : base(node)
    {
        dispMessage = node.Box(600, 96, "Strip").Panel("ribbon-red", Ground.Kind.Lacquer).Heading().FitWidth(440).At(0, 7);
        node.Position = new(SlideDistance, 0);
    }

    public void SetText(string message) => dispMessage.Value = message;

    /// <summary>Shows the strip without sliding.</summary>
    public void TelopDisp(string message)
    {
        SetText(message);
        Node.Position = default;
    }

    /// <summary>Slides in, waits to be read, and leaves to the left.</summary>
    public async Task TelpAction(string message)
    {
        SetText(message);
        await Node.Move(Vector2.Zero, SlideTime);
        await Seconds(ReadingTime);
        await Node.Move(new Vector2(-SlideDistance, 0), SlideTime);
        Node.Position = new(SlideDistance, 0);
    }
}
