using System.Numerics;

namespace Morvesk;

/// <summary>
/// A pane before the whole battle that catches all touches. What a finger has begun before ends once it opens, and a tap that came a moment
/// too early is made up for.
/// </summary>
sealed class GameLock : BattlePart, IGameLock
{
    const float Patience = 2;

    readonly Node pane;
    (Vector2 Place, double Until)? early;

    public GameLock(Node node) : base(node)
    {
        Stage.Put<IGameLock>(this);
        Stage.Put(this);
        pane = new Node("GameLock", node) { Active = false }.Fill();
        _ = new Zone(pane);
        _ = new Taps(pane, this);
    }

    public void SetMask()
    {
        if (!pane.Active)
            Stage.Pointer.IsKept = Stage.Pointer.IsDown;
        pane.Active = true;
    }

    public void ReleaseMask()
    {
        pane.Active = Stage.Pointer.IsKept = false;
        if (early is not null)
            _ = Run(MakeUp);
    }

    protected override void OnUpdate()
    {
        if (Stage.Pointer.WasPressed)
            early = null; // he means something else now
    }

    protected override void OnDestroy()
    {
        Stage.Pointer.IsKept = false;
        base.OnDestroy();
    }

    async Task MakeUp()
    {
        await NextFrame;
        // When it has closed again at once, the next release comes back to it.
        if (pane.Active || early is not { } tap)
            return;
        early = null;
        if (Stage.Clock.RealNow > tap.Until || Stage.Pointer.IsDown || GameManager.CheckFinishGame() || EndsTurn(tap.Place))
            return;
        Stage.Inputs.Add(Input.Press(tap.Place));
        await NextFrame;
        Stage.Inputs.Add(Input.Release(tap.Place));
    }

    /// <summary>What cannot be undone must be meant.</summary>
    bool EndsTurn(Vector2 place) => Stage.Painting.Hit(Stage.Window.ToCanvas(place))?.Node.Name == "Button_TurnEnd";

    sealed class Taps(Node pane, GameLock owner) : Component(pane), IClick
    {
        public void OnClick(Pointer pointer) => owner.early = (pointer.Position, Stage.Clock.RealNow + Patience);
    }
}
