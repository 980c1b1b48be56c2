using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The player's points, shown as lanterns. New ones are lit one after another.</summary>
sealed class PointLanterns : BattlePart
{
    const int Count = 12;

    /// <summary>Points from this index on last only one turn, so they disappear when used.</summary>
    const int PP_BONUSLINE = 10;

    const float Step = 24, SecondsBetween = 0.08f;

    readonly Image[] lanterns;
    byte[] prePP = new byte[Count];

    public PointLanterns(Node parent) : base(new("Lanterns", parent))
    {
        lanterns = [.. Enumerable.Range(0, Count).Select(i =>
        {
            var lantern = Node.Picture(34, 37);
            (lantern.Node.Position, lantern.Node.Active) = (new(i * Step, 0), false);
            return lantern;
        })];
        // Each lantern covers a part of the next one.
        foreach (var lantern in lanterns)
            lantern.Node.MoveToBack();
    }

    /// <param name="use">Whether points were spent, not gained.</param>
    public void Show(byte[] slots, bool use)
    {
        var before = prePP;
        prePP = [.. slots];
        var lit = 0;
        for (var i = 0; i < Count; i++)
        {
            var slot = (PointSlot)slots[i];
            if (slot is PointSlot.Usable or PointSlot.Bonus && slots[i] != before[i] && !use)
                LightUp(i, slot, lit++ * SecondsBetween);
            else
                Show(i, slot);
            if (slot == PointSlot.Used && slots[i] != before[i] && use)
                Sparkle(i, UIParticle.PP_CONSUME);
        }
    }

    void LightUp(int index, PointSlot slot, float delay)
    {
        var shown = prePP;
        Run(async () =>
        {
            await Seconds(delay);
            // Points may have been spent meanwhile.
            if (shown != prePP)
                return;
            Show(index, slot);
            Sparkle(index, UIParticle.PP_ACCESS);
            lanterns[index].Node.Scale = new(1.5f);
            _ = lanterns[index].Node.ScaleTo(1, 0.3f, Ease.OutBack);
        });
    }

    void Show(int index, PointSlot slot)
    {
        if (slot == PointSlot.Used && index >= PP_BONUSLINE)
            slot = PointSlot.Empty;
        lanterns[index].Node.Active = slot != PointSlot.Empty;
        if (GetPictureName(slot) is { } picture)
            lanterns[index].Show("", picture);
    }

    void Sparkle(int index, UIParticle kind) => ParticleUI.Play(kind, lanterns[index].Node.Bounds.Center);

    static string? GetPictureName(PointSlot slot) => slot switch
    {
        PointSlot.Used => "points-out",
        PointSlot.Locked => "points-locked",
        PointSlot.Usable => "points-lit",
        PointSlot.Bonus => "points-bonus",
        _ => null,
    };
}
