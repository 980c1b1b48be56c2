using R3;

namespace Morvesk.Platform.Tests;

public sealed class DeviceTests : IDisposable
{
    readonly TestStage test = new();
    readonly NoMachine machine = new();

    public DeviceTests() => test.Stage.Register<IMachine>(machine);

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData("https://example.org/news?id=1", true)]
    [InlineData("HTTP://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/usr/bin/env", false)]
    [InlineData("mailto:a@example.org", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("www.example.org", false)]
    [InlineData("", false)]
    public void Only_web_pages_are_opened(string address, bool opens)
    {
        Assert.Equal(opens, test.Stage.Device.Open(address));
        Assert.Equal(opens, machine.OpenedPage is not null);
    }

    [Fact]
    public void A_devices_identity_is_kept_in_its_folder()
    {
        var folder = test.Stage.Device.Folder;
        var id = test.Stage.Device.Id;
        using (var next = new TestStage())
            Assert.Equal(id, new Device(next.Stage, folder).Id);

        File.WriteAllText(Path.Combine(folder, "device-id"), "half a fil");
        using (var next = new TestStage())
            Assert.Equal(36, new Device(next.Stage, folder).Id.Length);

        test.Stage.Dispose();
        Assert.False(Directory.Exists(folder));
    }

    [Fact]
    public void Coming_back_to_the_window_resumes_but_opening_it_does_not()
    {
        var resumeCount = 0;
        test.Stage.Device.Resumed.Subscribe(_ => resumeCount++).DisposeWith(test.Stage);
        foreach (var (kind, expected) in ((InputKind, int)[])[(InputKind.FocusGained, 0), (InputKind.FocusLost, 0), (InputKind.FocusGained, 1)])
        {
            test.Stage.Inputs.Add(new(kind));
            test.RunFrames();
            Assert.Equal(expected, resumeCount);
        }
    }
}
