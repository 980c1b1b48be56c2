using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>All icons, drawn from outlines in a box from -50 to 50.</summary>
public static class Icons
{
    /// <summary>Solid forms, thick lines of the same colour, and ink lines cut into them.</summary>
    sealed record Glyph(string Solid = "", string Lines = "", float LineWidth = 9, string Cuts = "", float CutWidth = 5, float Rotation = 0);

    const string Cloud = "M-34,8 C-50,6 -48,-18 -30,-16 C-30,-38 2,-44 10,-24 C26,-32 42,-16 34,-6 C46,-2 42,10 30,8 Z";
    const string Shield = "M0,-46 C18,-38 32,-34 40,-32 C42,6 30,32 0,48 C-30,32 -42,6 -40,-32 C-32,-34 -18,-38 0,-46 Z";
    const string Blade = "M0,-52 L9,-38 L7,14 L22,12 L22,22 L6,24 L6,38 L10,46 L0,50 L-10,46 L-6,38 L-6,24 L-22,22 L-22,12 L-7,14 L-9,-38 Z";
    const string Flame = "M-16,46 C-44,34 -38,2 -22,-8 C-22,2 -14,4 -12,0 C-16,-22 0,-34 4,-50 C14,-34 34,-22 30,4 C36,0 36,-6 36,-10 " +
        "C50,16 38,40 16,46 C20,36 12,26 2,14 C-4,26 -18,32 -16,46 Z";

    static readonly Dictionary<Icon, Glyph> Glyphs = new()
    {
        [Icon.Attack] = new(Blade, Cuts: "M0,-38 L0,8", CutWidth: 3.4f, Rotation: 40),
        [Icon.Health] = new("M0,44 C-32,20 -50,0 -45,-20 C-40,-42 -12,-44 0,-22 C12,-44 40,-42 45,-20 C50,0 32,20 0,44 Z",
            Cuts: "M-30,-14 C-28,-26 -18,-28 -12,-24", CutWidth: 4),
        [Icon.Cost] = new("M-14,-46 L14,-46 L14,-36 C38,-30 46,-14 46,0 C46,16 36,30 14,36 L14,46 L-14,46 L-14,36 C-36,30 -46,16 -46,0 " +
            "C-46,-14 -38,-30 -14,-36 Z",
            Cuts: "M-16,-34 L16,-34 M-16,34 L16,34 M-10,-32 C-26,-12 -26,12 -10,32 M10,-32 C26,-12 26,12 10,32", CutWidth: 3.6f),
        [Icon.Infantry] = new(Shield, Cuts: "M0,-30 L0,30 M-22,-8 L22,-8"),
        [Icon.Spear] = new("M0,-54 C20,-30 18,-10 6,4 L6,50 L-6,50 L-6,4 C-18,-10 -20,-30 0,-54 Z", Cuts: "M0,-40 L0,-4 M-12,12 L12,12",
            CutWidth: 4, Rotation: 32),
        [Icon.Cavalry] = new("M-34,46 C-38,8 -24,-20 0,-32 L4,-50 L16,-36 C28,-28 38,-12 46,2 C50,12 42,20 34,18 " +
            "C26,16 20,10 10,10 C4,16 8,30 20,46 Z",
            Cuts: "M17,-14 L18,-13 M-22,38 C-22,14 -14,-4 0,-14", CutWidth: 6),
        [Icon.Archer] = new("M52,-52 L48,-24 L38,-34 L-30,34 L-26,44 L-40,50 L-50,40 L-44,26 L-34,30 L34,-38 L24,-48 Z",
            Lines: "M-20,-42 C22,-38 38,-22 42,20 M-20,-42 L42,20", LineWidth: 6),
        [Icon.Siege] = new("M-46,16 L46,16 L46,28 L-46,28 Z M-8,16 L4,-24 L16,16 Z M-50,-38 C-44,-18 -24,-18 -18,-30 L42,-4 L38,6 L-24,-18 " +
            "C-34,-8 -54,-18 -50,-38 Z M-40,36 A12,12 0 1 0 -16,36 A12,12 0 1 0 -40,36 Z M16,36 A12,12 0 1 0 40,36 A12,12 0 1 0 16,36 Z"),
        [Icon.Strategist] = new("M-5,48 L-6,22 C-30,20 -44,4 -50,-10 C-42,-14 -40,-22 -42,-30 C-32,-30 -26,-36 -24,-44 C-14,-40 -6,-44 0,-50 " +
            "C6,-44 14,-40 24,-44 C26,-36 32,-30 42,-30 C40,-22 42,-14 50,-10 C44,4 30,20 6,22 L5,48 Z",
            Cuts: "M0,16 L0,-36 M-6,16 L-24,-30 M6,16 L24,-30 M-10,16 L-38,-10 M10,16 L38,-10", CutWidth: 3.4f),
        [Icon.Common] = new("M-34,0 A34,34 0 1 0 34,0 A34,34 0 1 0 -34,0 Z", Cuts: "M-18,-8 C-14,-18 -4,-21 4,-20"),
        [Icon.Uncommon] = new("M0,-48 L36,0 L0,48 L-36,0 Z", Cuts: "M-36,0 L36,0 M0,-48 L-12,0 L0,48 M0,-48 L12,0 L0,48", CutWidth: 3.6f),
        [Icon.Rare] = new("M-24,-42 L24,-42 L48,0 L24,42 L-24,42 L-48,0 Z", Cuts: "M-14,-22 L14,-22 L26,0 L14,22 L-14,22 L-26,0 Z M-24,-42 " +
            "L-14,-22 M24,-42 L14,-22 M48,0 L26,0 M24,42 L14,22 M-24,42 L-14,22 M-48,0 L-26,0", CutWidth: 3.6f),
        [Icon.Epic] = new("M0,-52 L13,-31 L37,-37 L31,-13 L52,0 L31,13 L37,37 L13,31 L0,52 L-13,31 L-37,37 L-31,13 L-52,0 " +
            "L-31,-13 L-37,-37 L-13,-31 Z", Cuts: "M0,-20 L20,0 L0,20 L-20,0 Z M0,-31 L0,-20 M31,0 L20,0 M0,31 L0,20 M-31,0 L-20,0", CutWidth: 4),
        [Icon.Coin] = new("M-46,0 A46,46 0 1 0 46,0 A46,46 0 1 0 -46,0 Z M-13,-13 L13,-13 L13,13 L-13,13 Z",
            Cuts: "M-34,0 A34,34 0 1 0 34,0 A34,34 0 1 0 -34,0 Z", CutWidth: 3.6f),
        [Icon.Ingot] = new("M-50,-14 C-42,-6 -32,-4 -26,-4 C-26,-34 26,-34 26,-4 C32,-4 42,-6 50,-14 C50,20 30,34 0,34 C-30,34 -50,20 -50,-14 Z",
            Cuts: "M-26,-3 C-14,8 14,8 26,-3", CutWidth: 4),
        [Icon.JadeRing] = new("M-44,0 A44,44 0 1 0 44,0 A44,44 0 1 0 -44,0 Z M-17,0 A17,17 0 1 1 17,0 A17,17 0 1 1 -17,0 Z",
            Cuts: "M-32,-6 C-26,-26 -10,-34 4,-32 M32,6 C26,26 10,34 -4,32", CutWidth: 4),
        [Icon.Clear] = new("M-24,0 A24,24 0 1 0 24,0 A24,24 0 1 0 -24,0 Z", Lines: "M0,-36 L0,-47 M0,36 L0,47 M-36,0 L-47,0 M36,0 L47,0 " +
            "M-26,-26 L-34,-34 M26,26 L34,34 M-26,26 L-34,34 M26,-26 L34,-34", LineWidth: 8),
        [Icon.Rain] = new(Cloud, Lines: "M-24,22 L-32,42 M0,22 L-8,42 M24,22 L16,42", LineWidth: 7),
        [Icon.Snow] = new("", Lines: "M0,-46 L0,46 M-40,-23 L40,23 M-40,23 L40,-23 M-10,-40 L0,-30 L10,-40 M-10,40 L0,30 L10,40 M-40,-8 " +
            "L-27,-14 L-30,-28 M40,8 L27,14 L30,28 M-40,8 L-27,14 L-30,28 M40,-8 L27,-14 L30,-28", LineWidth: 6.4f),
        [Icon.Fog] = new("", Lines: "M-40,-24 C-26,-36 -14,-12 0,-24 C14,-36 26,-12 40,-24 M-40,2 C-26,-10 -14,14 0,2 C14,-10 26,14 40,2 " +
            "M-40,28 C-26,16 -14,40 0,28 C14,16 26,40 40,28"),
        [Icon.Wind] = new("", Lines: "M-44,-10 L14,-10 C34,-10 34,-38 16,-38 C4,-38 2,-24 12,-22 M-44,8 L30,8 C50,8 48,36 30,34 " +
            "C20,32 20,22 28,20 M-34,26 L2,26"),
        [Icon.Storm] = new(Cloud + " M2,14 L-16,32 L-2,32 L-10,52 L18,26 L4,26 L14,14 Z", Lines: "M-26,22 L-33,40 M32,22 L25,40", LineWidth: 7),
        [Icon.Gale] = new("M-38,-48 L-28,-48 L-6,48 L-16,48 Z M-32,-44 C-4,-56 6,-30 46,-42 L36,-26 L52,-10 C16,2 4,-16 -22,-4 Z", Lines: "M10,14 L42,14 M8,34 L30,34", LineWidth: 7),
        [Icon.Sand] = new("", Lines: "M-44,-24 L16,-24 C36,-24 34,-48 18,-46 M-44,-2 L34,-2 M-36,22 L-35,22 M-14,18 L-13,18 M10,24 L11,24 M34,20 L35,20 M-24,42 L-23,42 M0,42 L1,42 M24,42 L25,42", LineWidth: 8),
        [Icon.Night] = new("M14,-46 C-26,-48 -50,-18 -44,12 C-38,42 0,56 34,32 C-2,34 -20,-16 14,-46 Z M26,-22 L31,-8 L45,-6 L34,3 L37,17 " +
            "L26,9 L15,17 L18,3 L7,-6 L21,-8 Z"),
        [Icon.Burning] = new(Flame),
        [Icon.Poisoned] = new("M0,-50 C18,-20 40,-4 36,20 C32,40 14,48 0,48 C-14,48 -32,40 -36,20 C-40,-4 -18,-20 0,-50 Z",
            Cuts: "M-16,10 L-6,20 M-6,10 L-16,20 M6,10 L16,20 M16,10 L6,20 M-10,33 L10,33", CutWidth: 5),
        [Icon.Stunned] = new("", Lines: "M2,2 C8,-8 18,2 10,12 C-2,24 -24,10 -18,-10 C-10,-34 30,-32 34,0 C38,34 -4,50 -32,30", LineWidth: 10),
        [Icon.Guarded] = new(Shield, Cuts: "M-18,2 L-4,18 L20,-14", CutWidth: 8),
        [Icon.Stronger] = new("M0,-48 L38,-10 L18,-10 L18,10 L-18,10 L-18,-10 L-38,-10 Z M-18,20 L18,20 L18,32 L-18,32 Z M-18,40 " +
            "L18,40 L18,48 L-18,48 Z"),
        [Icon.Weaker] = new("M0,48 L38,10 L18,10 L18,-10 L-18,-10 L-18,10 L-38,10 Z M-18,-20 L18,-20 L18,-32 L-18,-32 Z M-18,-40 " +
            "L18,-40 L18,-48 L-18,-48 Z"),
        [Icon.Healing] = new("M-14,-44 L14,-44 L14,-14 L44,-14 L44,14 L14,14 L14,44 L-14,44 L-14,14 L-44,14 L-44,-14 L-14,-14 Z"),
        [Icon.Bound] = new("M-34,-6 L34,-6 L34,46 L-34,46 Z", Lines: "M-20,-8 L-20,-24 C-20,-48 20,-48 20,-24 L20,-8", Cuts: "M0,14 L0,28",
            CutWidth: 9),
        [Icon.Swift] = new("M12,-50 L-32,8 L-4,8 L-14,50 L34,-12 L6,-12 Z"),
        [Icon.Silenced] = new("M-44,-34 L44,-34 L44,20 L4,20 L-18,44 L-16,20 L-44,20 Z", Cuts: "M-16,-20 L16,8 M16,-20 L-16,8", CutWidth: 8),
        [Icon.Charmed] = new("M0,-8 C-26,-18 -22,-50 0,-48 C22,-50 26,-18 0,-8 Z M-8,-3 C-26,-26 -54,-10 -46,10 C-42,30 -12,26 -8,-3 Z M8,-3 C26,-26 54,-10 46,10 " +
            "C42,30 12,26 8,-3 Z M-5,6 C-32,8 -36,40 -16,46 C4,52 12,24 -5,6 Z M5,6 C32,8 36,40 16,46 C-4,52 -12,24 5,6 Z",
            Cuts: "M0,-10 L0,-26 M-9,-2 L-24,2 M9,-2 L24,2 M-6,7 L-14,22 M6,7 L14,22", CutWidth: 4.4f),
        [Icon.Captured] = new("", Lines: "M-44,16 A18,18 0 1 0 -8,16 A18,18 0 1 0 -44,16 M8,16 A18,18 0 1 0 44,16 A18,18 0 1 0 8,16 M-26,-4 C-26,-22 -20,-32 -8,-32 " +
            "M26,-4 C26,-22 20,-32 8,-32 M-12,-32 L12,-32", LineWidth: 10),
        [Icon.SureFoot] = new("M-24,-46 L12,-46 L11,-4 C18,4 30,2 38,-12 C52,-10 52,14 38,36 L-27,36 C-33,12 -26,-12 -24,-46 Z", Cuts: "M-23,-32 L10,-32 M-27,23 L40,23", CutWidth: 5.4f),
        [Icon.Ways] = new("M-44,-46 L-8,-42 L-34,-16 Z M44,-46 L8,-42 L34,-16 Z", Lines: "M-26,-28 C-6,-10 0,4 0,46 M26,-28 C6,-10 0,4 0,46", LineWidth: 11),
        [Icon.Aim] = new("M-9,0 A9,9 0 1 0 9,0 A9,9 0 1 0 -9,0 Z", Lines: "M-30,0 A30,30 0 1 0 30,0 A30,30 0 1 0 -30,0 M0,-48 L0,-22 M0,22 L0,48 M-48,0 L-22,0 M22,0 L48,0", LineWidth: 8),
        [Icon.Spent] = new("M-15,4 C-12,10 -4,2 2,8 C8,12 12,4 15,4 L15,34 L-15,34 Z M-34,34 L34,34 L28,46 L-28,46 Z",
            Lines: "M0,-2 L0,-8 M0,-18 C-14,-26 10,-32 -2,-42 C-6,-46 -2,-50 4,-50", LineWidth: 6),
        [Icon.Gong] = new("M-40,6 A34,34 0 1 0 28,6 A34,34 0 1 0 -40,6 Z M14,-50 L26,-54 L46,-12 L34,-6 Z M32,-14 L50,-22 L54,-8 L38,0 Z",
            Cuts: "M-24,6 A18,18 0 1 0 12,6 A18,18 0 1 0 -24,6 M-7,6 L-5,6", CutWidth: 5),
        [Icon.Bloodthirst] = new("M0,-50 C18,-20 40,-4 36,20 C32,40 14,48 0,48 C-14,48 -32,40 -36,20 C-40,-4 -18,-20 0,-50 Z", Cuts: "M0,-4 L0,30 M-17,13 L17,13", CutWidth: 9),
        [Icon.Bodyguard] = new(Shield, Cuts: "M-22,20 L-26,-12 L-10,2 L0,-20 L10,2 L26,-12 L22,20 Z", CutWidth: 6),
        [Icon.Vigour] = new("M0,44 C-32,20 -50,0 -45,-20 C-40,-42 -12,-44 0,-22 C12,-44 40,-42 45,-20 C50,0 32,20 0,44 Z", Cuts: "M0,-14 L0,22 M-18,4 L18,4", CutWidth: 9),
        [Icon.Armour] = new("M-44,-40 L-18,-46 C-10,-30 10,-30 18,-46 L44,-40 L48,-14 L32,-8 L34,44 L-34,44 L-32,-8 L-48,-14 Z",
            Cuts: "M-32,-2 L32,-2 M-33,14 L33,14 M-34,30 L34,30 M0,-2 L0,14 M-16,14 L-16,30 M16,14 L16,30 M0,30 L0,44", CutWidth: 4.4f),
        [Icon.Ox] = new("M-52,-44 C-50,-26 -38,-20 -26,-20 C-12,-26 12,-26 26,-20 C38,-20 50,-26 52,-44 C58,-20 48,-6 30,-4 L22,20 C22,44 -22,44 -22,20 L-30,-4 C-48,-6 -58,-20 -52,-44 Z",
            Cuts: "M-14,-2 L-10,2 M14,-2 L10,2 M-8,26 L-7,26 M8,26 L7,26", CutWidth: 7),
        [Icon.ArrowWard] = new(Shield, Lines: "M50,-50 L8,-8", LineWidth: 8, Cuts: "M8,-8 L-18,18 M-18,18 L-16,2 M-18,18 L-2,16", CutWidth: 7),
        [Icon.Rattan] = new("M-46,0 A46,46 0 1 0 46,0 A46,46 0 1 0 -46,0 Z",
            Cuts: "M-40,-18 L18,40 M-18,-40 L40,18 M-42,6 L-6,42 M6,-42 L42,-6 M40,-18 L-18,40 M18,-40 L-40,18 M42,6 L6,42 M-6,-42 L-42,-6", CutWidth: 4),
        [Icon.Boulder] = new("M-50,34 L-42,-8 L-16,-40 L18,-44 L44,-12 L50,34 L22,44 L-30,44 Z", Cuts: "M-16,-40 L-6,-8 L-42,-8 M-6,-8 L16,8 L44,-12 M16,8 L10,44", CutWidth: 5),
        [Icon.Home] = new("M-54,-4 C-34,-8 -20,-22 -14,-42 L14,-42 C20,-22 34,-8 54,-4 L50,8 L38,8 L38,44 L12,44 L12,18 L-12,18 L-12,44 " +
            "L-38,44 L-38,8 L-50,8 Z", Cuts: "M-38,2 C-14,8 14,8 38,2", CutWidth: 4),
        [Icon.Solo] = new("M-30,-48 L-22,-48 L-22,48 L-30,48 Z M-22,-44 C0,-54 16,-32 46,-42 L34,-20 L46,4 C16,12 0,-8 -22,2 Z",
            Cuts: "M2,-34 L2,-10", CutWidth: 5),
        [Icon.Multiplayer] = new("M-46,-46 L-34,-44 L12,20 L20,14 L25,21 L16,28 L28,42 L20,48 L8,33 L-2,40 L-7,33 L2,27 L-44,-34 Z M46,-46 " +
            "L34,-44 L-12,20 L-20,14 L-25,21 L-16,28 L-28,42 L-20,48 L-8,33 L2,40 L7,33 L-2,27 L44,-34 Z"),
        [Icon.Cards] = new("M-50,-22 L-18,-36 L-2,12 L-6,36 L-22,42 Z M50,-22 L18,-36 L2,12 L6,36 L22,42 Z M-20,-48 L20,-48 L20,26 L-20,26 Z",
            Cuts: "M-20,-48 L20,-48 L20,26 L-20,26 Z M0,-24 L9,-11 L0,2 L-9,-11 Z", CutWidth: 4),
        [Icon.Shop] = new("M-22,-46 C-10,-38 -6,-48 0,-42 C6,-48 10,-38 22,-46 L14,-24 C40,-8 50,16 42,34 C36,46 -36,46 -42,34 " +
            "C-50,16 -40,-8 -14,-24 Z", Cuts: "M-17,-23 L17,-23 M-11,3 L11,3 L11,25 L-11,25 Z", CutWidth: 5),
        [Icon.Other] = new("M0,-50 L20,-28 L0,-6 L-20,-28 Z M0,50 L20,28 L0,6 L-20,28 Z M-50,0 L-28,-20 L-6,0 L-28,20 Z M50,0 L28,-20 L6,0 L28,20 Z"),
        [Icon.Back] = new("M-46,0 L-4,-40 L-4,-16 L44,-16 L44,16 L-4,16 L-4,40 Z"),
        [Icon.Close] = new("", Lines: "M-30,-30 L30,30 M30,-30 L-30,30", LineWidth: 14),
        [Icon.Settings] = new("M-9,-48 L9,-48 L12,-34 L24,-28 L37,-36 L47,-20 L36,-10 L36,8 L47,20 L37,36 L24,28 L12,34 L9,48 L-9,48 L-12,34 " +
            "L-24,28 L-37,36 L-47,20 L-36,8 L-36,-10 L-47,-20 L-37,-36 L-24,-28 L-12,-34 Z M-15,0 A15,15 0 1 0 15,0 A15,15 0 1 0 -15,0 Z"),
        [Icon.Check] = new("", Lines: "M-34,2 L-10,28 L36,-28", LineWidth: 15),
        [Icon.Present] = new("M-44,-14 L44,-14 L44,4 L38,4 L38,46 L-38,46 L-38,4 L-44,4 Z M0,-16 C-36,-18 -34,-50 -16,-46 C-6,-44 0,-30 0,-16 " +
            "C0,-30 6,-44 16,-46 C34,-50 36,-18 0,-16 Z", Cuts: "M0,-14 L0,46 M-38,4 L38,4", CutWidth: 5),
        [Icon.Mission] = new("M-36,-46 L36,-46 L36,-34 L28,-34 L28,34 L36,34 L36,46 L-36,46 L-36,34 L-28,34 L-28,-34 L-36,-34 Z",
            Cuts: "M-14,-18 L14,-18 M-14,0 L14,0 M-14,18 L6,18", CutWidth: 5),
        [Icon.Ranking] = new("M-30,-46 L-20,-46 L-20,-32 L20,-32 L20,-46 L30,-46 L30,-32 L42,-32 L42,-20 L34,-18 C38,10 28,20 22,24 L28,48 " +
            "L16,48 L10,28 L-10,28 L-16,48 L-28,48 L-22,24 C-28,20 -38,10 -34,-18 L-42,-20 L-42,-32 L-30,-32 Z",
                Cuts: "M-30,-12 L30,-12 M-12,6 L12,6", CutWidth: 5),
        [Icon.Timer] = new("M-32,-48 L32,-48 L32,-36 C32,-16 10,-10 10,0 C10,10 32,16 32,36 L32,48 L-32,48 L-32,36 C-32,16 -10,10 -10,0 " +
            "C-10,-10 -32,-16 -32,-36 Z", Cuts: "M-32,-36 L32,-36 M-32,36 L32,36 M-12,26 L12,26", CutWidth: 4.4f),
        [Icon.Plus] = new("", Lines: "M0,-34 L0,34 M-34,0 L34,0", LineWidth: 14),
        [Icon.Sort] = new("", Lines: "M-36,-28 L36,-28 M-24,0 L24,0 M-10,28 L10,28", LineWidth: 11),
        [Icon.HorseArcher] = new("M-32,46 L-40,0 C-44,-62 44,-62 40,0 L32,46 L16,46 L21,2 C24,-36 -24,-36 -21,2 L-16,46 Z M0,-24 L14,2 L-14,2 Z",
            Lines: "M0,4 L0,48", LineWidth: 7, Cuts: "M-31,-14 L-30,-13 M31,-14 L30,-13 M-30,20 L-29,21 M30,20 L29,21", CutWidth: 7),
        [Icon.Treasure] = new("M-42,-2 L42,-2 L48,44 L-48,44 Z M-24,-8 C-34,-26 -22,-48 0,-48 C22,-48 34,-26 24,-8 Z",
            Cuts: "M-44,26 L44,26 M-8,-26 C-8,-36 8,-36 8,-26", CutWidth: 5),
        [Icon.Leader] = new("M-42,40 L-50,-26 L-24,-2 L0,-46 L24,-2 L50,-26 L42,40 Z", Cuts: "M-40,24 L40,24 M0,6 L1,7"),
        [Icon.Formation] = new("M0,-50 L18,-32 L0,-14 L-18,-32 Z M-32,4 L-14,22 L-32,40 L-50,22 Z M32,4 L50,22 L32,40 L14,22 Z",
            Lines: "M-9,-14 L-22,6 M9,-14 L22,6 M-10,24 L10,24", LineWidth: 6),
        [Icon.Next] = new("M46,0 L4,-40 L4,-16 L-44,-16 L-44,16 L4,16 L4,40 Z"),
        [Icon.Up] = new("M0,-46 L40,-4 L16,-4 L16,44 L-16,44 L-16,-4 L-40,-4 Z"),
        [Icon.Down] = new("M0,46 L40,4 L16,4 L16,-44 L-16,-44 L-16,4 L-40,4 Z"),
        [Icon.Minus] = new("", Lines: "M-34,0 L34,0", LineWidth: 14),
        [Icon.Menu] = new("", Lines: "M-34,-26 L34,-26 M-34,0 L34,0 M-34,26 L34,26", LineWidth: 11),
        [Icon.Search] = new("", Lines: "M-36,-10 A27,27 0 1 0 18,-10 A27,27 0 1 0 -36,-10 M12,12 L38,38", LineWidth: 12),
        [Icon.Edit] = new("M36,-52 L52,-36 L10,12 L-10,-8 Z M-16,0 L4,20 C-6,38 -26,46 -48,48 C-38,36 -38,10 -16,0 Z",
            Cuts: "M26,-26 L34,-18", CutWidth: 4),
        [Icon.Discard] = new("M-12,-48 L12,-48 L12,-38 L38,-38 L38,-26 L-38,-26 L-38,-38 L-12,-38 Z M-31,-20 L31,-20 L25,46 L-25,46 Z",
            Cuts: "M-10,-6 L-8,32 M10,-6 L8,32"),
        [Icon.Copy] = new("M-40,-46 L14,-46 L14,22 L-40,22 Z M-14,-22 L40,-22 L40,46 L-14,46 Z",
            Cuts: "M-14,-22 L40,-22 L40,46 L-14,46 Z M0,0 L26,0 M0,20 L26,20"),
        [Icon.Retry] = new("M48,-48 L48,-8 L10,-14 Z", Lines: "M30,-22 A36,36 0 1 0 36,10", LineWidth: 12),
        [Icon.Play] = new("M-28,-44 L42,0 L-28,44 Z"),
        [Icon.Pause] = new("M-32,-40 L-8,-40 L-8,40 L-32,40 Z M8,-40 L32,-40 L32,40 L8,40 Z"),
        [Icon.Skip] = new("M-46,-36 L-8,0 L-46,36 Z M-6,-36 L32,0 L-6,36 Z M34,-36 L48,-36 L48,36 L34,36 Z"),
        [Icon.Star] = new("M0,-50 L15,-18 L49,-14 L24,10 L30,44 L0,27 L-30,44 L-24,10 L-49,-14 L-15,-18 Z"),
        [Icon.Eye] = new("M-52,0 C-28,-38 28,-38 52,0 C28,38 -28,38 -52,0 Z", Cuts: "M-16,0 A16,16 0 1 0 16,0 A16,16 0 1 0 -16,0 M0,0 L1,0", CutWidth: 7),
        [Icon.Person] = new("M-7,-52 L7,-52 L8,-40 C26,-34 28,-4 0,-2 C-28,-4 -26,-34 -8,-40 Z M-42,46 C-42,14 -24,4 -10,4 L0,16 L10,4 " +
            "C24,4 42,14 42,46 Z"),
        [Icon.Friends] = new("M14,-46 C36,-46 36,-14 14,-14 C-8,-14 -8,-46 14,-46 Z M-4,42 C-4,4 4,-8 14,-8 C34,-8 52,2 52,42 Z " +
            "M-20,-30 C0,-30 0,0 -20,0 C-40,0 -40,-30 -20,-30 Z M-52,42 C-52,16 -38,6 -20,6 C-2,6 12,16 12,42 Z",
            Cuts: "M-20,6 C-2,6 12,16 12,42"),
        [Icon.Letter] = new("M-48,-32 L48,-32 L48,36 L-48,36 Z", Cuts: "M-46,-30 L0,10 L46,-30"),
        [Icon.Chat] = new("M-46,-38 L46,-38 L46,18 L2,18 L-20,44 L-18,18 L-46,18 Z", Cuts: "M-22,-10 L-21,-10 M0,-10 L1,-10 M22,-10 L23,-10", CutWidth: 10),
        [Icon.Book] = new("M-48,-38 C-26,-46 -10,-42 0,-32 C10,-42 26,-46 48,-38 L48,38 C26,30 10,34 0,44 C-10,34 -26,30 -48,38 Z",
            Cuts: "M0,-32 L0,42 M-36,-20 L-14,-18 M-36,-2 L-14,0 M14,-18 L36,-20 M14,0 L36,-2", CutWidth: 4.4f),
        [Icon.Calendar] = new("M-30,-50 L-18,-50 L-18,-38 L18,-38 L18,-50 L30,-50 L30,-38 L44,-38 L44,44 L-44,44 L-44,-38 L-30,-38 Z",
            Cuts: "M-44,-16 L44,-16 M-20,4 L-19,4 M0,4 L1,4 M20,4 L21,4 M-20,26 L-19,26 M0,26 L1,26", CutWidth: 6),
        [Icon.Gate] = new("M-50,-34 L-38,-48 L38,-48 L50,-34 L40,-28 L40,46 L-40,46 L-40,-28 Z", Cuts: "M-40,-28 L40,-28 M0,-28 L0,46 M-10,12 L-9,12 M10,12 L9,12"),
        [Icon.Sound] = new("M-48,-16 L-26,-16 L4,-42 L4,42 L-26,16 L-48,16 Z", Lines: "M20,-18 C32,-8 32,8 20,18 M32,-34 C54,-14 54,14 32,34", LineWidth: 8),
        [Icon.Help] = new("M-9,38 A9,9 0 1 0 9,38 A9,9 0 1 0 -9,38 Z", Lines: "M-22,-20 C-22,-50 26,-50 24,-20 C22,-4 0,-4 0,14", LineWidth: 13),
        [Icon.Info] = new("M-9,-36 A9,9 0 1 0 9,-36 A9,9 0 1 0 -9,-36 Z", Lines: "M-10,-8 L2,-8 L2,34 M-14,36 L18,36", LineWidth: 12),
    };

    /// <summary>The icon's own colour, on lacquer or on a picture.</summary>
    public static SKColor GetColour(Icon icon) => icon switch
    {
        Icon.Common => new(0xC8, 0x94, 0x62),
        Icon.Uncommon => new(0x46, 0xB0, 0x90),
        Icon.Rare => new(0x5A, 0x8C, 0xD8),
        Icon.Epic => new(0xE8, 0x52, 0x34),
        Icon.Attack => new(0xE4, 0xE2, 0xD6),
        Icon.Health or Icon.Vigour or Icon.Bloodthirst or Icon.Burning or Icon.Ox or Icon.Weaker or Icon.Stronger => new(0xD2, 0x36, 0x24),
        Icon.Boulder => new(0xA8, 0x9C, 0x90),
        Icon.Cost => new(0xF0, 0x8A, 0x30),
        Icon.Charmed => new(0xF0, 0x86, 0x96),
        Icon.Spent => new(0xA8, 0x96, 0x84),
        Icon.JadeRing or Icon.Healing or Icon.Poisoned or Icon.Guarded or Icon.Bodyguard or Icon.ArrowWard => Palette.Jade.Lighter(0.15f),
        >= Icon.Rain and <= Icon.Night => new(0x6E, 0x96, 0xBE),
        >= Icon.Infantry and <= Icon.Strategist or Icon.HorseArcher or Icon.Treasure => Palette.Bone,
        _ => Palette.Gold,
    };

    /// <summary>Draws the icon centred on the point; size is its full height.</summary>
    /// <param name="rim">The colour of its outline, which every icon has: ink if you choose none.</param>
    public static void DrawIcon(this SKCanvas canvas, Icon icon, float x, float y, float size, SKColor colour, SKColor? rim = null)
    {
        var glyph = Glyphs[icon];
        var edge = rim ?? Palette.Ink;
        canvas.DrawAt(x, y, size / 100, () =>
        {
            var solid = glyph.Solid.Length > 0 ? Shapes.ParseCached(glyph.Solid) : null;
            if (solid is not null) canvas.Stroke(solid, edge, 11);
            if (glyph.Lines.Length > 0)
            {
                canvas.Stroke(glyph.Lines, edge, glyph.LineWidth + 10);
                canvas.Stroke(glyph.Lines, colour, glyph.LineWidth);
            }
            if (solid is not null) canvas.FillGradient(solid, colour.Lighter(0.32f), colour, colour.Darker(0.12f));
            if (glyph.Cuts.Length > 0) canvas.Stroke(glyph.Cuts, edge, glyph.CutWidth);
        }, turn: glyph.Rotation);
    }
}
