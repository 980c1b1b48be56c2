namespace Morvesk;

/// <summary>A pane before the whole battle that catches all touches.</summary>
sealed class GameLock : BattlePart, IGameLock
{
    readonly Node pane;

    public GameLock(Node node) : base(node)
    {
        Stage.Put<IGameLock>(this);
        Stage.Put(this);
        pane = new Node("GameLock", node) { Active = false }.Fill();
        _ = new Zone(pane);
    }

    public void SetMask() => pane.Active = true;

    public void ReleaseMask() => pane.Active = false;
}
