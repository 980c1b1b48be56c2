namespace Morvesk;

public interface IBuffView
{
    /// <param name="up">A gain.</param>
    void CreateBuff(int amount, UnitParams unit, bool up);
}
