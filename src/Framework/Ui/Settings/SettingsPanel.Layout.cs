using R3;

namespace Morvesk;

partial class SettingsPanel
{
    const float Width = 510;

    readonly Volume[] volumes;
    readonly Choice[] choices;
    readonly Group blackScreen;

    /// <param name="parent">On parchment, 510 wide and 528 high.</param>
    /// <param name="isBattle">Leaves out settings that are useless in a battle, which makes the panel 64 lower.</param>
    public SettingsPanel(Node parent, bool isBattle = false) : base(parent)
    {
        var rows = parent.Column(gap: 4);
        volumes =
        [
            AddVolume(rows, "BGM", "Music", static settings => ref settings.bgm, SoundManager.SetBGMVolume),
            AddVolume(rows, "SE", "Sounds", static settings => ref settings.se, SoundManager.SetSEVolume),
            AddVolume(rows, "VOICE", "Voices", static settings => ref settings.voice, SetVoiceVolume),
        ];
        rows.Picture("divider", Width, 16);
        choices =
        [
            AddChoice(rows, "Battle", "Fights in close-up", "On", "Off", static settings => ref settings.battle),
            AddChoice(rows, "Emo", "What opponents say", "On", "Off", static settings => ref settings.emotion),
            .. isBattle ? (Choice[])[] : [AddChoice(rows, "Stage", "Plain battlefields", "On", "Off", static settings => ref settings.simplestage)],
            AddChoice(rows, "Resolution", "Resolution", "High", "Low", static settings => ref settings.resolution, () => RunGuarded(ChangeResolution)),
            AddChoice(rows, "FPS", "Frames per second", "60", "30", static settings => ref settings.framerate, SetFrameRate),
        ];

        // It covers the whole screen, not only the panel.
        var mask = new Node("ResolutionMask", parent.GetInParents<SceneBase>()!.Node).Fill();
        new Image(mask).Show("", "mask-black");
        blackScreen = new(mask) { Opacity = 0 };
        mask.Hide();
    }

    Volume AddVolume(Node rows, string name, string label, Setting setting, Action<float> set)
    {
        var row = rows.Box(Width, 60);
        row.Label(label).At(Anchor.Left);
        var volume = new Volume(
            setting, row.Slider(name, max: MaxVolume, step: 1, width: 310).At(Anchor.Right, -62), row.Label().At(Anchor.Right), set);
        volume.Slider.Value.Subscribe(_ => OnUpdateSlider(volume)).DisposeWith(this);
        return volume;
    }

    Choice AddChoice(Node rows, string name, string label, string on, string off, Setting setting, Action? onChange = null)
    {
        var row = rows.Box(Width, 60);
        row.Label(label).FitWidth(272).At(Anchor.Left);
        Choice choice = null!;
        var group = new ToggleGroup();
        var offButton = row.RadioButton($"Button_{name}_Off", off, () => Choose(choice, 0)).At(Anchor.Right);
        var onButton = row.RadioButton($"Button_{name}_On", on, () => Choose(choice, 1)).At(Anchor.Right, -122);
        onButton.Group = offButton.Group = group;
        return choice = new(setting, onButton, offButton, onChange);
    }
}
