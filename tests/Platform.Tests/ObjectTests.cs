using System.Numerics;
using static Morvesk.Platform.Wait;

namespace Morvesk.Platform.Tests;

public sealed class ObjectTests : IDisposable
{
    readonly TestStage test = new();
    readonly List<string> calls = [];

    public void Dispose() => test.Dispose();

    [Fact]
    public void Hooks_follow_the_active_state()
    {
        var parent = new Node("Parent", test.Root);
        var node = new Node("Node", parent);
        parent.Hide();
        var part = new Part(node, calls);
        test.RunFrames();
        Expect();

        parent.Show();
        Expect();
        test.RunFrames();
        Expect("enable", "start", "update");

        node.Hide();
        parent.Hide();
        parent.Show();
        Expect("disable");
        Assert.Equal((false, false), (node.Active, node.ActiveInTree));

        node.Show();
        part.Enabled = false;
        Expect("enable", "disable");
        test.RunFrames();
        part.Enabled = true;
        node.Destroy();
        Expect("enable", "disable", "destroy");
        test.RunFrames();
        Expect();

        void Expect(params string[] expected)
        {
            Assert.Equal(expected, calls);
            calls.Clear();
        }
    }

    [Fact]
    public void What_is_destroyed_counts_as_absent()
    {
        var node = new Node("Node", test.Root) { Tag = "marked" };
        var child = new Node("Child", node);
        var part = new Part(child, calls);
        node.Destroy();

        Assert.Null(part.Alive());
        Assert.Null(test.Root.Find("Child"));
        Assert.Empty(test.Stage.FindByTag("marked"));
        Assert.Null(test.Stage.FindFirst<Part>());
        // Whoever still holds it can go on building without bringing it back.
        Assert.True(new Part(new Node("Late", child), calls).IsGone);
    }

    [Fact]
    public void A_hook_may_destroy_what_is_being_destroyed()
    {
        var parent = new Node("Parent", test.Root);
        _ = new Part(new Node("A", parent), calls) { Destroying = parent.Destroy };
        _ = new Part(new Node("B", parent), calls) { Destroying = () => _ = new Node("New", parent) };
        parent.Destroy();

        Assert.Equal(["destroy", "destroy"], calls);
        Assert.Empty(test.Root.Children);
    }

    [Fact]
    public void Delayed_destruction_counts_game_time()
    {
        var node = new Node("Spark", test.Root);
        node.Destroy(0.5f);
        test.RunSeconds(0.4);
        Assert.False(node.IsGone);
        test.RunSeconds(0.1);
        Assert.True(node.IsGone);
    }

    [Fact]
    public void A_node_with_a_new_parent_keeps_its_world_or_its_local_position()
    {
        var rotated = new Node("Turned", test.Root) { Position = new(100, 50), Angle = 90, Scale = new(2) };
        var node = new Node("Card", test.Root) { Size = new(80, 120), Position = new(-30, 10), Rotation = new(0, 200, 15) };
        var corner = GetCorner();

        node.SetParent(rotated, keepWorldTransform: true);
        Assert.True(Vector3.Distance(corner, GetCorner()) < 0.01f, $"{corner} became {GetCorner()}");

        node.SetParent(test.Root);
        node.Position = new(5, 0);
        node.SetParent(rotated);
        Assert.Equal(new(5, 0), node.Position);
        Assert.True(Vector3.Distance(new(100, 60, 0), node.WorldPosition) < 0.01f);

        Vector3 GetCorner() => Vector3.Transform(new Vector3(node.Rect.Min, 0), node.WorldTransform);
    }

    [Fact]
    public void Siblings_change_their_order()
    {
        foreach (var name in "abc")
            _ = new Node(name.ToString(), test.Root);
        test.Find("a").MoveToFront();
        test.Find("c").MoveToBack();
        Assert.Equal("cba", string.Concat(test.Root.Children.Select(node => node.Name)));
        Assert.Throws<ArgumentException>(() => test.Root.SetParent(test.Find("a")));
    }

    [Fact]
    public void A_scene_hands_out_its_controller_before_it_starts()
    {
        var oldCalls = new List<string>();
        test.Stage.Scenes.Define("Title", scene => new Part(scene, oldCalls));
        test.Stage.Scenes.Define("Home", scene => new Part(scene, calls));
        var manager = new Node("Manager", test.Root);
        test.Run(async () =>
        {
            await test.Stage.Scenes.Load("Title");
            var controller = await test.Stage.Scenes.Load("Home", removeOthers: true);
            Assert.Equal("destroy", oldCalls[^1]);
            controller.Node.Hide();
            await NextFrame;
            Assert.Empty(calls);
            controller.Node.Show();
            await NextFrame;
            Assert.Equal(["enable", "start", "update"], calls);
        });

        Assert.False(manager.IsGone);
        Assert.Equal(["Home"], test.Stage.Scenes.Loaded.Select(scene => scene.Name));
    }

    [Fact]
    public void An_abandoned_load_leaves_nothing_behind()
    {
        test.Stage.Scenes.Define("Home", scene => new Part(scene, calls));
        test.Stage.Scenes.Define("Broken", scene => throw new Failure("no picture"));
        var load = test.Stage.Run(async () => { await test.Stage.Scenes.Load("Home"); });
        load.Stop();
        test.RunFrames(3);
        Assert.Throws<Failure>(() => test.Run(async () => { await test.Stage.Scenes.Load("Broken"); }));
        Assert.Throws<Failure>(() => test.Run(async () => { await test.Stage.Scenes.Load("Unknown"); }));

        Assert.Empty(test.Root.Children);
    }

    [Fact]
    public void A_survivor_outlives_its_scene()
    {
        test.Stage.Scenes.Define("Bar", scene => new Part(scene, calls));
        test.Stage.Scenes.Define("Home", scene => new Part(scene, calls));
        test.Run(async () =>
        {
            (await test.Stage.Scenes.Load("Bar")).Node.KeepAcrossScenes();
            await test.Stage.Scenes.Load("Home", removeOthers: true);
            await test.Stage.Scenes.Load("Home", removeOthers: true);
        });
        Assert.Equal(["Bar", "Home"], test.Root.Children.Select(node => node.Name));
    }

    [Fact]
    public void A_copy_of_the_look_lies_over_its_original_and_does_nothing()
    {
        var screen = new Node("Screen", test.Root) { Position = new(40, -200), Scale = new(0.5f) };
        var button = new Node("Button", screen) { Anchor = Anchor.StretchTop, SizeDelta = new(60, 80) };
        _ = new Image(button) { Tint = Color.Hex(0xC8321F) };
        _ = new Part(button, calls);
        _ = new Image(new Node("Icon", button) { Size = new(20, 20), Anchor = Anchor.Left });

        var copy = button.CopyLook(test.Root);
        test.RunFrames();

        Assert.Equal(button.Bounds, copy.Bounds);
        Assert.Equal(button.Find("Icon")!.Bounds, copy.Find("Icon")!.Bounds);
        Assert.Equal(button.Get<Image>()!.Tint, copy.Get<Image>()!.Tint);
        Assert.Null(copy.Get<Part>());
    }

    sealed class Part(Node node, List<string> calls) : Component(node)
    {
        public Action? Destroying { get; init; }

        protected override void OnStart() => calls.Add("start");
        protected override void OnUpdate() => calls.Add("update");
        protected override void OnEnable() => calls.Add("enable");
        protected override void OnDisable() => calls.Add("disable");

        protected override void OnDestroy()
        {
            calls.Add("destroy");
            Destroying?.Invoke();
        }
    }
}
