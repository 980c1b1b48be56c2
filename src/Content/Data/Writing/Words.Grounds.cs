namespace Morvesk.Content.Data.Writing;

public static partial class Words
{
    public static readonly Ground Plain = new(0, "Plain", "Open ground.") { IsReplaceable = true };

    public static readonly Ground Fire = new(1, "Fire", "At the end of every turn it hurts whoever stands in it: by 1 in its last 1½ rounds, by 2 before that.")
    {
        Kind = GroundKind.Fire, LayingText = "Set fire to", Look = EffectLook.Fire, IsReplaceable = true,
    };

    public static readonly Ground Palisade = new(2, "Palisade",
        "A fence that takes the damage for the unit of its side that stands there. Enemies cannot ride past it, and tear it down when they step on it.")
    {
        Kind = GroundKind.Fence, LayingText = "Put up a palisade of strength {0} on", Look = EffectLook.Works, IsReplaceable = true,
    };

    public static readonly Ground Mire = new(3, "Mire", "Whoever starts a turn in it is rooted to the spot and cannot act.")
    {
        Kind = GroundKind.Holding, LayingText = "Flood", Look = EffectLook.Flood, IsReplaceable = true, DamageColumn = 1,
    };

    public static readonly Ground Marsh = new(4, "Marsh", "Whoever starts a turn in it is rooted to the spot and cannot act.") { Kind = GroundKind.Holding, DamageColumn = 1 };

    public static readonly Ground Rock = new(5, "Rock", "Nobody can stand here.") { IsImpassable = true };

    public static readonly Ground OilFire = new(6, "Oil fire", "At the end of every turn it hurts whoever stands in it: by 1 in its last turn, by 2 in the round before, by 3 until then.")
    {
        Kind = GroundKind.Fire, LayingText = "Pour burning oil on", Look = EffectLook.Fire, IsReplaceable = true, DamageColumn = 2,
    };

    public static readonly Ground Tent = new(7, "Tent", "Nobody can stand here.") { IsImpassable = true };

    public static readonly IReadOnlyList<Ground> AllGrounds = [Plain, Fire, Palisade, Mire, Marsh, Rock, OilFire, Tent];
}
