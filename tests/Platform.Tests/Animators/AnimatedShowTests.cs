using R3;
using static Morvesk.Platform.ExitCondition;

namespace Morvesk.Platform.Tests;

/// <summary>A show in steps that counts the untagged states of its animator. One too many or too few would spoil it.</summary>
public sealed class AnimatedShowTests : IDisposable
{
    static readonly StateMachine Machine = new StateMachine()
        .State("Rest", tag: "rest")
            .To("Opening", Fired("open"))
            .To("GreatOpening", Fired("open greatly"))
        .State("Opening", new("Opening", 2)).To("Waiting", Ended)
        .State("GreatOpening", new("GreatOpening", 3)).To("Waiting", Ended)
        .State("Waiting", new("Waiting", 1) { Loops = true })
            .To("Left", Fired("go on"), Is("route", 1))
            .To("Right", Fired("go on"), Is("route", 2))
        .State("Left", new("Left", 1), tag: "after").To("Result", Ended)
        .State("Right", new("Right", 2), tag: "after").To("Result", Ended)
        .State("Result", new("Result", 1) { Loops = true });

    readonly TestStage test = new();

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(false, 1, "Opening Waiting guide Left Result gifts")]
    [InlineData(true, 2, "GreatOpening Waiting guide Right Result gifts")]
    public void The_guide_waits_for_the_player_and_the_gifts_come_once(bool isGreat, int route, string events)
    {
        var node = new Node("Show", test.Root);
        var show = new Show(node, new(node, Machine), isGreat, route);

        // However long the player takes, nothing else may happen.
        test.RunSeconds(60);
        Assert.Equal("guide", show.Events[^1]);
        show.Continue();
        test.RunSeconds(60);

        Assert.Equal(events, string.Join(' ', show.Events));
    }

    sealed class Show(Node node, Animator animator, bool isGreat, int route) : Component(node)
    {
        enum Phase { Before, After, Wait }

        Phase phase = Phase.Wait;
        bool hasOpened;
        bool canWait = true;

        public List<string> Events { get; } = [];

        protected override void OnStart()
        {
            animator.Entered.Where(state => state.TagHash > 0 && state.Name != "Rest").Subscribe(state => Events.Add(state.Name)).DisposeWith(this);
            animator.Entered.Where(state => state.TagHash < 1).Subscribe(state =>
            {
                Events.Add(state.Name);
                Next();
                Play();
            }).DisposeWith(this);
            Next();
            Play();
            canWait = false;
        }

        public void Continue()
        {
            Next();
            Play();
            canWait = false;
        }

        void Next()
        {
            if (phase == Phase.Wait)
            {
                phase = hasOpened ? Phase.After : Phase.Before;
            }
            else if (phase == Phase.After)
            {
                phase = Phase.Wait;
                Events.Add("gifts");
            }
            else if (canWait)
            {
                phase = Phase.Wait;
                Events.Add("guide");
            }
        }

        void Play()
        {
            if (phase == Phase.After)
            {
                animator.Set("route", route);
                animator.Trigger("go on");
            }
            else if (phase == Phase.Before && !hasOpened)
            {
                animator.Trigger(isGreat ? "open greatly" : "open");
                hasOpened = true;
            }
            canWait = true;
        }
    }
}
