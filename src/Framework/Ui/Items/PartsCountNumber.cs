using R3;

namespace Morvesk;

/// <summary>Lets the player choose a number in steps.</summary>
public sealed class PartsCountNumber : Component
{
    readonly Text count;
    readonly PushButton buttonM;
    readonly PushButton buttonP;
    readonly Action onStep;
    ReactiveProperty<int> chosenCount = new(0);
    int minCount;
    int maxCount;

    /// <param name="onStep">Runs after each step that the player makes.</param>
    public PartsCountNumber(Node parent, Action onStep) : base(parent.Box(250, 84, "Count"))
    {
        this.onStep = onStep;
        buttonM = Node.RoundButton("Button_M", "minus", () => Step(-1), size: 76).At(Anchor.Left);
        buttonP = Node.RoundButton("Button_P", "plus", () => Step(1), size: 76).At(Anchor.Right);
        count = Node.Box(90, 62).Panel("panel-inset", Ground.Kind.Lacquer).Label("", 30).FitWidth(70);
    }

    /// <summary>Starts afresh. Subscribers to the number must subscribe again.</summary>
    public void Initialize(int min, int max, int init)
    {
        (minCount, maxCount) = (min, max);
        chosenCount = new(init);
        UpdateValue(0);
    }

    /// <summary>Adds a step, which may be negative, but never passes either end.</summary>
    public void UpdateValue(int step)
    {
        // Where max is below min, max counts.
        var value = Math.Min(Math.Max(GetCount() + step, minCount), maxCount);
        count.Value = $"{value}";
        chosenCount.Value = value;
        (buttonM.Interactable, buttonP.Interactable) = (value != minCount, value != maxCount);
    }

    public int GetCount() => chosenCount.Value;

    public ReadOnlyReactiveProperty<int> GetReactiveProperty() => chosenCount;

    public void SetButtonM(string name) => buttonM.Node.Name = name;

    public void SetButtonP(string name) => buttonP.Node.Name = name;

    void Step(int step)
    {
        UpdateValue(step);
        onStep();
    }
}
