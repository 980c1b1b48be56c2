using R3;

namespace Morvesk;

partial class DebugAEPlayer
{
    readonly AEPlayer[] players;
    readonly PushButton playButton, pauseButton;
    readonly Text timeText, fpsText;
    readonly Slider slider, fpsSlider;

    public DebugAEPlayer(Node node) : base(node)
    {
        var page = Page(hasMenu: false);
        var footer = page.Bottom(300).Board();
        var stage = page.RemainingSpace();
        _ = new Clip(stage);
        var canvas = new Node("Canvas", stage) { Size = WindowArea.MinCanvasSize, Scale = new(0.62f) };
        players = [.. KeyframeClips.All.Select(clip => clip.Build(canvas))];

        var row = footer.Top(66);
        new DropDown(row, "Clip", [.. KeyframeClips.All.Select(static clip => clip.Name)], Choose, width: 300) { Value = 0 }.At(Anchor.Left);
        var buttons = row.Row(10);
        buttons.At(Anchor.Right);
        var play = buttons.Box(66, 66, "Play");
        playButton = play.RoundButton("Button_Play", "play", Play, size: 66);
        pauseButton = play.RoundButton("Button_Play", "pause", Play, size: 66);
        buttons.RoundButton("Button_Stop", "close", Stop, size: 66);
        buttons.RoundButton("Button_Settings", "settings", () => SceneManager.AddScene(SceneName.SceneSettings), size: 66);

        (timeText, slider) = AddSlider("Time", 1, 0);
        (fpsText, fpsSlider) = AddSlider("Frames", 60, 1);
        fpsSlider.Min = 1;
        slider.Value.Subscribe(OnUpdateSlider).DisposeWith(this);
        fpsSlider.Value.Skip(1).Subscribe(OnUpdateFPSSlider).DisposeWith(this);

        (Text, Slider) AddSlider(string name, float max, float step)
        {
            var line = footer.Top(60);
            var chosen = line.Slider(name, max, step, 390);
            chosen.At(Anchor.Right, -16);
            return (line.Label("", 24).At(Anchor.Left, 8), chosen);
        }
    }
}
