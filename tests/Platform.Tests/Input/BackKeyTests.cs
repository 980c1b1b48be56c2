namespace Morvesk.Platform.Tests;

public sealed class BackKeyTests
{
    public static TheoryData<string, Input[], bool> Cases => new()
    {
        { "Escape", [Input.KeyDown(Key.Escape), Input.KeyUp(Key.Escape)], true },
        { "the mouse's back button", [Input.Press(default, PointerButton.Back), Input.Release(default, PointerButton.Back)], true },
        { "still held", [Input.KeyDown(Key.Escape), Input.KeyDown(Key.Escape, isRepeat: true)], false },
        { "pressed elsewhere", [Input.KeyUp(Key.Escape)], false },
        { "the window lost in between", [Input.KeyDown(Key.Escape), new(InputKind.FocusLost), Input.KeyUp(Key.Escape)], false },
        { "another key", [Input.KeyDown(Key.Enter), Input.KeyUp(Key.Enter)], false },
    };

    [Theory]
    [MemberData(nameof(Cases))]
    public void Back_counts_when_it_is_released(string name, Input[] inputs, bool isBack)
    {
        using var test = new TestStage();
        foreach (var input in inputs)
            test.Stage.Inputs.Add(input);
        test.RunFrames();
        Assert.True(isBack == test.Stage.Keyboard.WasBackReleased, name);
        test.RunFrames();
        Assert.False(test.Stage.Keyboard.WasBackReleased, "only for one frame");
    }
}
