using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The player's points: a lantern each.</summary>
sealed class PointLanterns : BattlePart
{
    const int Count = 12;

    /// <summary>From here on a used one is not shown: it was there for one turn only.</summary>
    const int PP_BONUSLINE = 10;

    const float Step = 24;

    readonly Image[] lanterns;

    public PointLanterns(Node parent) : base(new("Lanterns", parent))
    {
        lanterns = [.. Enumerable.Range(0, Count).Select(i =>
        {
            var lantern = Node.Picture(34, 37);
            (lantern.Node.Position, lantern.Node.Active) = (new(i * Step, 0), false);
            return lantern;
        })];
        // The first ones lie over those behind them.
        foreach (var lantern in lanterns)
            lantern.Node.MoveToBack();
    }

    public void Show(byte[] slots)
    {
        for (var i = 0; i < Count; i++)
        {
            var slot = (PointSlot)slots[i];
            if (slot == PointSlot.Used && i >= PP_BONUSLINE)
                slot = PointSlot.Empty;
            lanterns[i].Node.Active = slot != PointSlot.Empty;
            if (PictureOf(slot) is { } picture)
                lanterns[i].Show("", picture);
        }
    }

    static string? PictureOf(PointSlot slot) => slot switch
    {
        PointSlot.Used => "points-out",
        PointSlot.Locked => "points-locked",
        PointSlot.Usable => "points-lit",
        PointSlot.Bonus => "points-bonus",
        _ => null,
    };
}
