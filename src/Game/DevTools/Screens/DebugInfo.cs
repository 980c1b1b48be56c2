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
        fpsNode = Node.Box(250, 44, "Frames").At(Anchor.TopLeft, 8, -8);
        fpsText = [AddNumber(0), AddNumber(1), AddNumber(2)];
        systemInfo = Node.Box(620, 330, "System").At(Anchor.TopLeft, 8, -60);
        new Image(systemInfo) { TakesInput = false }.Show("", "panel-inset");
        var details = AddText(systemInfo.Inset(12, 12, 12, 12), 19);
        (details.Value, details.Align, details.VerticalAlign) = (string.Concat(GetSystemInfo().Select(static line => $"{line.Key} : {line.Value}\n")), TextAlign.Left, VerticalAlign.Top);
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

    Text AddNumber(int column) => AddText(fpsNode.Box(80, 40).At(Anchor.Left, column * 84), 28);

    static Text AddText(Node parent, float size) => new(parent) { Size = size, TakesInput = false, Tint = Colours.Heading, Outline = new(Colours.Lacquer, 3) };

    IEnumerable<(string Key, object Value)> GetSystemInfo()
    {
        var card = Stage.Device.GraphicsCard;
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
            ("maxTextureSize", card.MaxTextureSize),
            ("supportedRenderTargetCount", card.MaxRenderTargets),
            ("supports3DTextures", card.Supports3DTextures),
        ];
    }
}
