using R3;

namespace Morvesk.Platform.Tests;

public sealed class ControlTests : IDisposable
{
    readonly TestStage test = new();

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(true, true, 1)]
    [InlineData(false, true, 0)]
    [InlineData(true, false, 0)]
    public void A_button_clicks_when_it_and_its_groups_are_on(bool isOn, bool isGroupOn, int expected)
    {
        var clicks = 0;
        var panel = new Node("panel", test.Root);
        _ = new Group(panel) { Interactable = isGroupOn };
        new Button(AddBox("button", panel)) { Interactable = isOn }.Clicked += () => clicks++;
        test.Tap("button");
        Assert.Equal(expected, clicks);
    }

    [Fact]
    public void A_pressed_or_disabled_button_looks_it_and_gets_its_own_look_back()
    {
        using var picture = Picture.Paint(1, 1, _ => { });
        var node = AddBox("button");
        var image = node.Get<Image>()!;
        var pressed = new Sprite(picture);
        image.Tint = Color.Hex(0x808080);
        var button = new Button(node)
        {
            PressedLook = new() { Scale = 0.5f, Sprite = pressed },
            DisabledLook = new() { Tint = new(0.5f, 1, 1) },
        };

        test.Press("button");
        Assert.Equal((0.5f, pressed), (node.Scale.X, image.Sprite));
        button.Interactable = false;
        Assert.Equal((1, null, image.Tint.G / 2), (node.Scale.X, image.Sprite, image.Tint.R));

        // A picture that arrives meanwhile stays.
        image.Sprite = pressed;
        test.Release();
        button.Interactable = true;
        Assert.Equal((1, pressed, Color.Hex(0x808080)), (node.Scale.X, image.Sprite, image.Tint));
    }

    [Fact]
    public void A_toggle_reports_every_real_change_whoever_made_it()
    {
        var toggle = new Toggle(AddBox("toggle")) { Mark = AddBox("mark") };
        var changes = new List<bool>();
        toggle.IsOn.Subscribe(changes.Add);
        test.Tap("toggle");
        toggle.IsOn.Value = true;
        toggle.IsOn.Value = false;
        Assert.Equal([false, true, false], changes);
        Assert.False(toggle.Mark.Active);

        toggle.TogglesOnClick = false;
        test.Tap("toggle");
        Assert.False(toggle.IsOn.Value);
    }

    [Fact]
    public void Exactly_one_toggle_of_a_group_is_on_whenever_anybody_looks()
    {
        var group = new ToggleGroup();
        var toggles = Enumerable.Range(0, 3).Select(i => new Toggle(AddBox($"{i}", at: 100 * i)) { Group = group }).ToArray();
        toggles[0].IsOn.Value = true;
        var counts = new List<int>();
        foreach (var toggle in toggles)
            toggle.IsOn.Skip(1).Subscribe(_ => counts.Add(toggles.Count(toggle => toggle.IsOn.Value)));

        test.Tap("1");
        toggles[2].IsOn.Value = true;
        test.Tap("2");
        toggles[2].IsOn.Value = false;
        Assert.True(toggles[2].IsOn.Value, "the last one stays on");
        Assert.Equal([1, 1, 1, 1], counts);

        toggles[2].Node.Destroy();
        toggles[0].IsOn.Value = true;
        Assert.Equal(toggles[0], group.Selected);
    }

    [Fact]
    public void A_slider_follows_the_finger_from_step_to_step()
    {
        var slider = new Slider(AddBox("volume", width: 200)) { Max = 10, Step = 1, Handle = new("handle", test.Find("volume")) };
        var changes = new List<float>();
        slider.Value.Subscribe(changes.Add);

        slider.Value.Value = 3;
        test.Press("volume");
        test.Move(new(38, 0), frames: 2);
        test.Move(new(400, 0), frames: 1);
        test.Release();
        slider.Value.Value = -5;

        Assert.Equal([0, 3, 5, 6, 7, 10, 0], changes);
        Assert.Equal(-100, slider.Handle.Bounds.Center.X);
        slider.Min = 2;
        Assert.Equal(2, slider.Value.Value);
    }

    Node AddBox(string name, Node? parent = null, float at = 0, float width = 80)
    {
        var node = new Node(name, parent ?? test.Root) { Size = new(width, 80), Position = new(at, 0) };
        _ = new Image(node);
        return node;
    }
}
