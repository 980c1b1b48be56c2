namespace staticdata;

/// <summary>Chances of mixing treasures.</summary>
public sealed class HoumotsuLot : IStaticData
{
    public int ID; // level of the treasure that is to rise
    public int[] mix_lot = []; // chance that each spent copy adds, by its level, in ten-thousandths
}
