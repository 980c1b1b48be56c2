namespace Morvesk;

sealed class GameLock : BattlePart, IGameLock
{
    public GameLock(Node node) : base(node)
    {
        Stage.Put<IGameLock>(this);
        Stage.Put(this);
    }

    public void SetMask()
    {
    }

    public void ReleaseMask()
    {
    }
}
