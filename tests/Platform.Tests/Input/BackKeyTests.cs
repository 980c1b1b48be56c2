namespace Morvesk.Platform.Tests;

public sealed class BackKeyTests
{
    public static TheoryData<string, Input[], bool> Cases => new()
    {
        { "Escape", [Input.Down(Key.Escape), Input.Up(Key.Escape)], true },
        { "the mouse's back button", [Input.Press(default, PointerButton.Back), Input.Release(default, PointerButton.Back)], true },
        { "still held", [Input.Down(Key.Escape), Input.Down(Key.Escape, isRepeat: true)], false },
        { "pressed elsewhere", [Input.Up(Key.Escape)], false },
        { "the window lost in between", [Input.Down(Key.Escape), new(InputKind.FocusLost), Input.Up(Key.Escape)], false },
        { "another key", [Input.Down(Key.Enter), Input.Up(Key.Enter)], false },
    };

    [Theory]
    [MemberData(nameof(Cases))]
    public void Back_counts_when_it_is_released(string name, Input[] inputs, bool isBack)
    {
        using var test = new TestStage();
        foreach (var input in inputs)
            test.Stage.Inputs.Add(input);
        test.Frames();
        Assert.True(isBack == test.Stage.Keyboard.WasBackReleased, name);
        test.Frames();
        Assert.False(test.Stage.Keyboard.WasBackReleased, "only for one frame");
    }
}
