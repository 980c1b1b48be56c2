using System.Runtime.InteropServices;

namespace Morvesk;

/// <summary>An overlay with the frame rate and details of the machine. It takes no input.</summary>
sealed class DebugInfo : SingletonComponent<DebugInfo>
{
    readonly Node fpsNode, systemInfo;
    readonly Text[] fpsText;
    int frameCount, minFrame, maxFrame;
    double nextTime;

    public DebugInfo(Node parent) : base(new Node("DebugInfo", parent).Fill())
    {
        _ = new Canvas(Node) { Order = DrawingOrder.Console - 1 };
        fpsNode = Node.Place(250, 44, "Frames").At(Anchor.TopLeft, 8, -8);
        fpsText = [Number(0), Number(1), Number(2)];
        systemInfo = Node.Place(620, 330, "System").At(Anchor.TopLeft, 8, -60);
        new Image(systemInfo) { TakesInput = false }.Show("", "panel-inset");
        var words = Write(systemInfo.Inside(12, 12, 12, 12), 19);
        (words.Value, words.Align, words.Rise) = (string.Concat(SystemInfo().Select(static line => $"{line.Key} : {line.Value}\n")), TextAlign.Left, TextRise.Top);
        fpsNode.Hide();
        systemInfo.Hide();
    }

    public void ViewFps() => fpsNode.Active = !fpsNode.Active;

    public void ViewInfo() => systemInfo.Active = !systemInfo.Active;

    public void OffInfo() => systemInfo.Hide();

    protected override void OnStart() => nextTime = Stage.Clock.RealNow + 1;

    /// <summary>Measured in real time: a battle that runs four times as fast shows no fewer frames.</summary>
    protected override void OnUpdate()
    {
        frameCount++;
        if (Stage.Clock.RealNow < nextTime)
            return;
        minFrame = minFrame == 0 ? frameCount : Math.Min(minFrame, frameCount);
        maxFrame = Math.Max(maxFrame, frameCount);
        (fpsText[0].Value, fpsText[1].Value, fpsText[2].Value) = ($"{frameCount}", $"{minFrame}", $"{maxFrame}");
        frameCount = 0;
        nextTime++;
    }

    Text Number(int column) => Write(fpsNode.Place(80, 40).At(Anchor.Left, column * 84), 28);

    static Text Write(Node place, float size) => new(place) { Size = size, TakesInput = false, Tint = Colours.Heading, Outline = new(Colours.Lacquer, 3) };

    IEnumerable<(string Key, object Value)> SystemInfo()
    {
        var card = Stage.Device.Card;
        return
        [
            ("operatingSystem", RuntimeInformation.OSDescription),
            ("deviceUniqueIdentifier", Stage.Device.Id),
            ("deviceModel", RuntimeInformation.OSArchitecture),
            ("deviceName", Environment.MachineName),
            ("processorType", RuntimeInformation.ProcessArchitecture),
            ("processorCount", Environment.ProcessorCount),
            ("systemMemorySize", GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20),
            ("graphicsDeviceName", card.Name),
            ("graphicsDeviceVendor", card.Vendor),
            ("maxTextureSize", card.LargestTexture),
            ("supportedRenderTargetCount", card.RenderTargets),
            ("supports3DTextures", card.HasVolumes),
        ];
    }
}
