namespace staticdata;

/// <summary>Chances of mixing treasures.</summary>
public sealed class HoumotsuLot : IStaticData
{
    public int ID; // level of the treasure that is mixed
    public int[] mix_lot = []; // chance of each result in ten-thousandths
}
