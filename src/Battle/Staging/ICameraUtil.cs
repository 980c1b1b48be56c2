using QaGameLib.BattleCore;

namespace Morvesk;

public interface ICameraUtil
{
    /// <summary>Moves the camera a little towards a cell.</summary>
    void LookAtMove(Position cell);

    void ResetCamera();

    void Active3DCamera(bool on);

    void ActiveUICamera(bool on);

    /// <param name="strength">The strength in board units.</param>
    void Shake(float strength);
}
