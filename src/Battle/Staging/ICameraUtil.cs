using QaGameLib.BattleCore;

namespace Morvesk;

public interface ICameraUtil
{
    /// <summary>Moves the eye a little towards a cell.</summary>
    void LookAtMove(Position cell);

    void ResetCamera();

    void Active3DCamera(bool on);

    void ActiveUICamera(bool on);

    /// <param name="strength">In units of the board.</param>
    void Shake(float strength);
}
