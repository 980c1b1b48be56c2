namespace Morvesk;

public interface IBuffView
{
    /// <param name="up">Whether the amount is a gain.</param>
    void CreateBuff(int amount, UnitParams unit, bool up);
}
