namespace staticdata;

/// <summary>Chances of mixing treasures.</summary>
public sealed class HoumotsuLot : IStaticData
{
    public int ID; // level of the treasure to be raised
    public int[] mix_lot = []; // chance in ten-thousandths that each spent copy adds, by its level
}
