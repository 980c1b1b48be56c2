namespace Morvesk.Tests;

/// <summary>A screen with one button that writes down what happens to it.</summary>
sealed class SampleScreen : SceneBase
{
    readonly List<string> steps;

    public SampleScreen(Node node, List<string>? steps = null) : base(node)
    {
        this.steps = steps ?? [];
        Button = Layer().GoldButton($"Button_{node.Name}", "Go", "", () => OnPointerClick(Button!.Node));
    }

    public PushButton Button { get; }

    public Func<Task> OnLoad { get; init; } = () => Task.CompletedTask;

    /// <summary>Every click waits for it. If it fails, the title opens.</summary>
    public Task? AwaitedOnClick { get; init; }

    public Action OnSetUp { get; init; } = () => { };

    public Action OnResume { get; init; } = () => { };

    public Func<Node, Task> OnClick { get; init; } = _ => Task.CompletedTask;

    protected override async Task BeforeInitializeScreen()
    {
        AddStep(Node.ActiveInTree ? "load, seen" : "load, hidden");
        await OnLoad();
    }

    protected override void InitializeScreen()
    {
        AddStep("set up");
        OnSetUp();
    }

    protected override Task InitializeScreenCoroutine()
    {
        AddStep("routine");
        return Task.CompletedTask;
    }

    public override void UpdateScene()
    {
        AddStep("resumed");
        OnResume();
    }

    public override async Task OnPointerClick(Node element)
    {
        AddStep($"click {element.Name}");
        await OnClick(element);
        if (AwaitedOnClick is null)
            return;
        await OpenTitleOnFailure(AwaitedOnClick);
        AddStep("done");
    }

    public override Task OnBack()
    {
        AddStep("back");
        return Task.CompletedTask;
    }

    public override Task OnLongPress(Node element)
    {
        AddStep($"long press {element.Name}");
        return Task.CompletedTask;
    }

    public override void OnBeginDrag(Node element, Pointer pointer) => AddStep($"begin drag {element.Name}");

    void AddStep(string step) => steps.Add(step);
}
