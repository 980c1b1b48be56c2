using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.War;

/// <summary>The objects on cells, and how they burn.</summary>
static class Terrain
{
    const int BothSides = 2;

    // Damage by the number of turns left: fire, water, oil fire.
    static readonly int[][] DamageTable = [[1, 0, 1], [1, 0, 2], [1, 0, 2], [2, 0, 3], [2, 0, 3], [2, 0, 3], [2, 0, 3], [2, 0, 3], [2, 0, 3], [2, 0, 3]];

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_BoardObject = [.. Words.AllGrounds.Select(ground => new BoardObject
        {
            ID = ground.Number, name = ground.Name, description = ground.Description, effect = (int)ground.Kind, move = ground.IsImpassable ? 0 : 1,
            player = BothSides, ride = ground.IsReplaceable ? 1 : 0, damage = ground.DamageColumn, ver = 1,
            model = GetModel(ground), model_elapsed = GetModel(ground) + (ground.Kind == GroundKind.Fire ? "-low" : ""),
            asset = ground.Kind switch { GroundKind.Fire => EffectLook.Fire.Asset(), GroundKind.Holding => "mire", _ => "" },
        })];
        pool.sd_FireTable = [.. DamageTable.Select((damage, row) => new FireTable { ID = row + 1, damage = damage })];
    }

    /// <summary>Bare ground shows nothing but its cell.</summary>
    static string GetModel(Ground ground) => ground.Number == 0 ? "" : $"ground-{ground.Number}";
}
