using QaGameLib.BattleCore;

namespace Morvesk;

sealed class CameraUtil : BattlePart, ICameraUtil
{
    public CameraUtil(Node node) : base(node)
    {
        Stage.Put<ICameraUtil>(this);
        Stage.Put(this);
    }

    public void LookAtMove(Position cell)
    {
    }

    public void ResetCamera()
    {
    }

    public void Active3DCamera(bool on)
    {
    }

    public void ActiveUICamera(bool on)
    {
    }

    public void Shake(float strength)
    {
    }
}
