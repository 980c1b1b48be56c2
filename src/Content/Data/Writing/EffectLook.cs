namespace Morvesk.Content.Data.Writing;

/// <summary>The animation of an effect. It also names abilities that have no name of their own.</summary>
public enum EffectLook
{
    /// <summary>Nothing is shown.</summary>
    None,
    Strike,
    Volley,
    Thunder,
    Fire,
    Flood,
    Works,
    Push,
    Haste,
    Duel,
    Healing,
    Strength,
    Weakness,
    Ward,
    Hindrance,
    Order,
    Ambush,
    Muster,
    Counsel,
    Recall,
    Supplies,
}

static class EffectLooks
{
    /// <summary>The name of the animation. Empty for what is visible anyway: a card that comes, a figure that appears, ground that changes.</summary>
    public static string Asset(this EffectLook look) =>
        look is EffectLook.None or EffectLook.Counsel or EffectLook.Muster or EffectLook.Works or EffectLook.Flood ? "" : look.ToString().ToLowerInvariant();
}
