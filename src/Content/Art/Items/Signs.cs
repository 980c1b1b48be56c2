using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>Finds an icon by the words of a text, such as the name of a weather, a state or a shelf of the shop.</summary>
public static class Signs
{
    static readonly (string Start, Icon Icon)[] Keywords =
    [
        ("rain", Icon.Rain), ("storm", Icon.Storm), ("snow", Icon.Snow), ("frost", Icon.Snow), ("fog", Icon.Fog), ("mist", Icon.Fog), ("sand", Icon.Sand), ("wind", Icon.Wind),
        ("gale", Icon.Gale), ("night", Icon.Night), ("dark", Icon.Night), ("thunder", Icon.Storm), ("clear", Icon.Clear), ("sun", Icon.Clear), ("fair", Icon.Clear),
        ("burn", Icon.Burning), ("fire", Icon.Burning), ("poison", Icon.Poisoned), ("stun", Icon.Stunned), ("daze", Icon.Stunned), ("confus", Icon.Stunned),
        ("guard", Icon.Guarded), ("shield", Icon.Guarded), ("protect", Icon.Guarded), ("immune", Icon.Guarded), ("weak", Icon.Weaker), ("lower", Icon.Weaker),
        ("heal", Icon.Healing), ("mend", Icon.Healing), ("regener", Icon.Healing), ("rest", Icon.Healing), ("bound", Icon.Bound), ("bind", Icon.Bound),
        ("root", Icon.Bound), ("lock", Icon.Bound), ("silen", Icon.Silenced), ("seal", Icon.Silenced), ("swift", Icon.Swift), ("haste", Icon.Swift), ("again", Icon.Swift),
        ("strong", Icon.Stronger), ("strength", Icon.Stronger), ("power", Icon.Stronger), ("rais", Icon.Stronger), ("hidden", Icon.Eye), ("ambush", Icon.Eye),
        ("reveal", Icon.Eye), ("formation", Icon.Formation), ("leader", Icon.Leader), ("deck", Icon.Cards), ("card", Icon.Cards), ("hand", Icon.Cards),
        ("treasure", Icon.Treasure), ("attack", Icon.Attack), ("strike", Icon.Attack), ("health", Icon.Health), ("life", Icon.Health), ("point", Icon.Cost),
        ("cost", Icon.Cost), ("turn", Icon.Timer), ("shop", Icon.Shop), ("pack", Icon.Present), ("mission", Icon.Mission), ("rank", Icon.Ranking),
        ("friend", Icon.Friends), ("room", Icon.Gate), ("rider", Icon.Cavalry), ("cavalry", Icon.Cavalry), ("archer", Icon.Archer), ("spear", Icon.Spear),
        ("siege", Icon.Siege), ("question", Icon.Help),
    ];

    /// <summary>These icons blink over a unit one after another, so no two may look alike.</summary>
    static readonly Dictionary<string, Icon> States = new()
    {
        ["Taunt"] = Icon.Gong, ["Oath"] = Icon.Friends, ["Twin Strike"] = Icon.Multiplayer, ["Drain"] = Icon.Bloodthirst, ["Charm"] = Icon.Charmed, ["Guard"] = Icon.Bodyguard,
        ["Confusion"] = Icon.Help, ["Sure Foot"] = Icon.SureFoot, ["Health up"] = Icon.Health, ["Vigour"] = Icon.Vigour, ["Armour"] = Icon.Armour, ["Price"] = Icon.Coin,
        ["Volley"] = Icon.Archer, ["Hold"] = Icon.Bound, ["Rampage"] = Icon.Ox, ["Arrow Ward"] = Icon.ArrowWard, ["Rattan"] = Icon.Rattan, ["Spent"] = Icon.Spent, ["Charge"] = Icon.Cavalry,
        ["Veteran"] = Icon.Star, ["Stone"] = Icon.Boulder, ["Frenzy"] = Icon.Burning, ["New Ways"] = Icon.Ways, ["New Aim"] = Icon.Aim, ["Capture"] = Icon.Captured,
    };

    public static Icon GetStateIcon(string name, string description) =>
        States.TryGetValue(name, out var icon) ? icon : GetIcon($"{name} {description}", Icon.Info);

    public static Icon GetIcon(string text, Icon fallback)
    {
        var words = text.ToLowerInvariant().Split([' ', '-', '_', ',', '.', ':'], StringSplitOptions.RemoveEmptyEntries);
        foreach (var (start, icon) in Keywords)
            if (words.Any(word => word.StartsWith(start)))
                return icon;
        return fallback;
    }

    /// <summary>A dark disc with a rim, so that the icon is readable on any background.</summary>
    public static Painting CreateDisc(string name, Icon icon, SKColor? rim = null) => new(name, 96, 96, (canvas, box) =>
    {
        StatBadges.PaintDisc(canvas, box.MidX, box.MidY, 36, Palette.LacquerWarm, rim ?? Palette.GoldLight);
        canvas.DrawIcon(icon, box.MidX, box.MidY, 48, Icons.GetColour(icon));
    });
}
