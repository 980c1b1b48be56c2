using System.Collections.Concurrent;
using System.Text;
using SkiaSharp;

namespace Morvesk.Platform.Tests;

public sealed class AssetTests : IDisposable
{
    readonly TestStage test = new() { AllowsErrors = true };
    readonly MemorySource source = new();

    public AssetTests() => test.Stage.Assets.Source = source;

    public void Dispose()
    {
        source.Open.Set();
        test.Dispose();
    }

    [Fact]
    public void A_load_always_ends_and_what_cannot_be_loaded_is_null()
    {
        source.Assets["b/text"] = Encoding.UTF8.GetBytes("言葉");
        Assert.Equal("言葉", Load<string>("b", "text"));
        Assert.NotNull(Load<byte[]>("b", "text"));
        Assert.Null(Load<Sprite>("b", "text"));
        Assert.Null(Load<string>("b", "nothing"));
        Assert.Empty(test.Journal);

        Assert.Null(Load<string>("b", "broken"));
        Assert.Contains("b/broken", Assert.Single(test.Journal).Text);

        test.Stage.Assets.Source = null;
        Assert.Throws<Failure>(() => Load<string>("b", "other"));
    }

    [Fact]
    public void An_instant_source_delivers_in_the_next_frame()
    {
        test.Stage.Assets.Source = new MemorySource { IsInstant = true };
        var loading = test.Stage.Run(() => test.Stage.Assets.Load<string>("b", "text"));
        test.RunFrames();
        Assert.True(loading.IsDone);
    }

    [Fact]
    public void A_picture_stays_while_anybody_uses_it_and_is_loaded_once()
    {
        source.Assets["b/face"] = CreatePng(8, 8);
        var assets = test.Stage.Assets;
        Node first = new("first", test.Root), second = new("second", test.Root);
        var sprites = test.Run(() => Wait.All(assets.Load<Sprite>("b", "face", owner: first), assets.Load<Sprite>("b", "face", owner: second)));
        Assert.Same(sprites[0], sprites[1]);
        Assert.Equal(1, source.Requests.Count(name => name == "b/face"));

        first.Destroy();
        assets.UnloadUnused();
        Assert.False(sprites[0]!.Picture.IsGone);

        second.Destroy();
        Assert.False(sprites[0]!.Picture.IsGone);
        Assert.Same(sprites[0], Load<Sprite>("b", "face"));
        assets.UnloadUnused();
        Assert.True(sprites[0]!.Picture.IsGone);
    }

    [Fact]
    public void Pictures_that_nobody_uses_make_room_for_each_other()
    {
        test.Stage.Assets.MaxUnusedBytes = 2 * 8 * 8 * 4;
        var pictures = Enumerable.Range(0, 4).Select(_ => Picture.Paint(8, 8, _ => { })).ToArray();
        foreach (var (i, picture) in pictures.Index())
        {
            source.Assets[$"b/{i}"] = i % 2 == 0 ? new Sprite(picture) : new Figure(picture);
            Assert.NotNull(Load<IHasPicture>("b", $"{i}"));
        }
        Assert.Equal([true, true, false, false], pictures.Select(picture => picture.IsGone));
    }

    [Fact]
    public void A_late_picture_never_replaces_a_newer_one()
    {
        foreach (var name in (string[])["old", "late", "new"])
            source.Assets[$"b/{name}"] = CreatePng(8, 8);
        var row = new Image(new("row", test.Root) { Size = new(8, 8) });
        Assert.True(test.Run(async () => await row.Load("b", "old")));

        source.Open.Reset();
        var late = row.Load("b", "late");
        var shown = row.Load("b", "new");
        test.RunFrames();
        Assert.True(test.Stage.DrawList.Vertices.IsEmpty);

        source.Open.Set();
        Assert.Equal([false, true], test.Run(() => Wait.All<bool>(late, shown)));
        Assert.Same(Load<Sprite>("b", "new"), row.Sprite);

        Assert.False(test.Run(async () => await row.Load("b", "nothing")));
        test.RunFrames();
        Assert.True(test.Stage.DrawList.Vertices.IsEmpty);
    }

    [Fact]
    public void The_copy_of_a_look_gets_its_picture_and_keeps_it_when_the_original_goes()
    {
        source.Assets["b/face"] = CreatePng(8, 8);
        var row = new Image(new("row", test.Root) { Size = new(8, 8) });
        var loading = row.Load("b", "face");
        var copy = row.Node.CopyLook(test.Root).Get<Image>()!;
        test.RunUntil(() => loading.IsDone);
        row.Node.Destroy();
        test.Stage.Assets.UnloadUnused();
        Assert.False(copy.Sprite!.Picture.IsGone);

        copy.Node.Destroy();
        test.Stage.Assets.UnloadUnused();
        Assert.True(copy.Sprite.Picture.IsGone);
    }

    [Fact]
    public void A_button_that_was_pressed_keeps_its_picture()
    {
        source.Assets["b/face"] = CreatePng(8, 8);
        var face = new Image(new("button", test.Root) { Size = new(8, 8) });
        _ = new Button(face.Node) { PressedLook = new() { Scale = 0.9f } };
        test.Run(async () => await face.Load("b", "face"));
        test.Tap("button");
        test.Stage.Assets.UnloadUnused();
        Assert.False(face.Sprite!.Picture.IsGone);
    }

    [Fact]
    public void Pictures_that_nobody_waits_for_any_more_are_not_loaded()
    {
        source.Open.Reset();
        var row = new Image(new("row", test.Root));
        for (var i = 0; i < 100; i++)
            _ = row.Load("b", $"picture{i}");
        source.Assets["b/picture99"] = CreatePng(8, 8);
        source.Open.Set();
        test.RunUntil(() => row.Sprite is not null);
        Assert.True(source.Requests.Count < 50, $"{source.Requests.Count} asked");
    }

    // The mask's brightness is the opacity, whether it comes as grey or as white on nothing.
    [Theory]
    [InlineData("", 255, 255)]
    [InlineData("", 255, 128)]
    [InlineData("", 128, 255)]
    [InlineData("other", 128, 255)]
    public void A_picture_and_its_mask_become_one(string mask, byte brightness, byte opacity)
    {
        source.Assets["b/face"] = CreatePng(8, 8, SKColors.Red);
        source.Assets[mask.Length == 0 ? "b/face_mask" : "b/other"] = CreatePng(4, 4, new(brightness, brightness, brightness, opacity));
        var pixel = Load<Sprite>("b", "face", mask)!.Picture.Bitmap.GetPixel(7, 0);
        Assert.Equal(SKColors.Red.WithAlpha(Math.Min(brightness, opacity)), pixel);
    }

    [Fact]
    public void Large_pictures_reach_the_window_one_a_frame()
    {
        var uploader = new RecordingUploader(test.Stage.Clock);
        test.Stage.Register<IUploader>(uploader);
        for (var i = 0; i < 4; i++)
            source.Assets[$"big/{i}"] = new Sprite(Picture.Paint(1024, 1024, _ => { }));
        Assert.Equal(4, test.Run(() => test.Stage.Assets.LoadAll<Sprite>("big")).Length);
        Assert.Equal(4, uploader.Frames.Distinct().Count());
    }

    [Fact]
    public void A_picture_that_the_window_refuses_arrives_all_the_same()
    {
        test.Stage.Register<IUploader>(new RecordingUploader(test.Stage.Clock) { IsFull = true });
        source.Assets["b/face"] = CreatePng(8, 8);
        Assert.NotNull(Load<Sprite>("b", "face"));
        Assert.Contains("b/face", Assert.Single(test.Journal).Text);
    }

    [Fact]
    public async Task A_player_who_closes_the_game_waits_for_the_picture_that_is_being_painted()
    {
        source.Open.Reset();
        _ = test.Stage.Run(() => test.Stage.Assets.Load<Sprite>("b", "face", owner: test.Root));
        Assert.True(SpinWait.SpinUntil(() => !source.Requests.IsEmpty, TimeSpan.FromSeconds(10)));

        var closing = Task.Run(test.Stage.Assets.Dispose);
        Assert.NotSame(closing, await Task.WhenAny(closing, Task.Delay(50)));
        source.Open.Set();
        await closing;
    }

    /// <summary>Uses it only while it is loaded.</summary>
    T? Load<T>(string bundle, string name, string mask = "") where T : class
    {
        var user = new Node("user", test.Root);
        var found = test.Run(() => test.Stage.Assets.Load<T>(bundle, name, mask, user));
        user.Destroy();
        return found;
    }

    static byte[] CreatePng(int width, int height, SKColor? colour = null)
    {
        using var picture = Picture.Paint(width, height, canvas => canvas.Clear(colour ?? SKColors.White));
        return picture.Bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    sealed class MemorySource : IAssetSource
    {
        public Dictionary<string, object> Assets { get; } = [];

        public ConcurrentBag<string> Requests { get; } = [];

        public ManualResetEventSlim Open { get; } = new(true);

        public bool IsInstant { get; init; }

        public object? Load(string bundle, string name, Type type)
        {
            Requests.Add($"{bundle}/{name}");
            Open.Wait();
            if (name == "broken")
                throw new InvalidDataException("The file is damaged.");
            return Assets.GetValueOrDefault($"{bundle}/{name}");
        }

        public IEnumerable<string> GetNames(string bundle) => Assets.Keys.Where(key => key.StartsWith(bundle + '/')).Select(key => key[(bundle.Length + 1)..]);
    }

    sealed class RecordingUploader(Clock clock) : IUploader
    {
        public List<long> Frames { get; } = [];

        public bool IsFull { get; init; }

        public void Upload(Picture picture)
        {
            if (IsFull)
                throw new OutOfMemoryException("There is no room left.");
            Frames.Add(clock.Frame);
        }
    }

    sealed record Figure(Picture Picture) : IHasPicture;
}
