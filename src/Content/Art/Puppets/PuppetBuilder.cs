using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>Joins the painted pieces into a figure. Layers decide what lies in front: far side first, near arm last.</summary>
public static class PuppetBuilder
{
    const float HipHeight = 172;
    const float SaddleHeight = 208;
    const float HorseSize = 1.17f, HorseLegs = 104;

    /// <summary>Height of a fallen figure's hip, and of a fallen horse's back.</summary>
    const float LyingHeight = 42, LyingHorse = 124;

    public static Puppet Build(PuppetLook look, Stature? stature = null)
    {
        stature ??= Stature.Grown;
        var legs = stature.Legs * look.Legs;
        var puppet = new Puppet();
        if (look.Role == Role.Engineer) AddEngine(puppet, look, stature.Mount);
        PuppetPart body;
        if (look.Horse is { } coat)
        {
            var horse = AddHorse(puppet, look, coat, stature);
            body = puppet.Add(Bone.Body, horse, -8, -12, 0, _ => { });
        }
        else
        {
            body = puppet.Add(Bone.Body, null, 0, -HipHeight * legs, 0, _ => { });
        }
        AddLegs(puppet, look, body, legs);
        AddUpperBody(puppet, look, body, stature);
        if (look.HasRods) AddRods(puppet);
        return puppet;
    }

    /// <summary>How far a pose lowers a figure: crouching bends the legs, and a fall ends on the ground.</summary>
    public static float Sink(PuppetLook look, Stance stance, float depth, Stature stature)
    {
        var legs = stature.Legs * look.Legs;
        return (look.Horse is not null, stance) switch
        {
            (true, Stance.Death) => SaddleOf(stature) - LyingHorse * stature.Mount,
            (true, _) => depth * stature.Mount,
            (_, Stance.Death) => HipHeight * legs - LyingHeight,
            _ => depth * legs,
        };
    }

    static float SaddleOf(Stature stature) => (SaddleHeight - HorseLegs * HorseSize * (1 - stature.Legs)) * stature.Mount;

    static void AddLegs(Puppet puppet, PuppetLook look, PuppetPart body, float legs)
    {
        var farThigh = Add(Bone.FarThigh, body, 16, 2, look.Horse is null ? 20 : 4, c => BodyPainter.PaintThigh(c, look, near: false));
        Add(Bone.FarShin, farThigh, 0, 76 * legs, look.Horse is null ? 19 : 3, c => BodyPainter.PaintShin(c, look, near: false));
        var nearThigh = Add(Bone.NearThigh, body, -12, 2, 32, c => BodyPainter.PaintThigh(c, look, near: true));
        Add(Bone.NearShin, nearThigh, 0, 76 * legs, 31, c => BodyPainter.PaintShin(c, look, near: true));
        var longGown = look.Garment == Garment.Robe && look.Horse is null;
        Add(Bone.Skirt, body, 0, 0, 40, c =>
        {
            if (longGown) BodyPainter.PaintGown(c, look);
            else BodyPainter.PaintTassets(c, look);
        });

        PuppetPart Add(Bone bone, PuppetPart parent, float x, float y, int layer, Action<SKCanvas> paint) => puppet.Add(bone, parent, x, y, layer, c =>
        {
            c.Scale(1, legs);
            paint(c);
        });
    }

    static void AddUpperBody(Puppet puppet, PuppetLook look, PuppetPart body, Stature stature)
    {
        var torso = puppet.Add(Bone.Torso, body, 0, 0, 50, c => BodyPainter.PaintTrunk(c, look));
        if (look.HasBackFlags) puppet.Add(Bone.Flags, torso, -22, -76, 1, c => BackPainter.PaintFlags(c, look));
        if (look.HasCloak || look.Garment == Garment.Robe) puppet.Add(Bone.Sash, body, -28, 0, 3, c => BackPainter.PaintSash(c, look));
        if (look.HasCloak) puppet.Add(Bone.Cloak, torso, -16, -106, 2, c => BackPainter.PaintCloak(c, look));

        puppet.Add(Bone.Head, torso, 6, -112, 60, c =>
        {
            c.Scale(1.1f * stature.Head, 1.1f * stature.Head * look.FaceLength);
            HeadPainter.PaintWithHeadgear(c, look, stature.Hat);
        });

        var farArm = puppet.Add(Bone.FarArm, torso, 32 * look.Build, -90, 12, c => BodyPainter.PaintUpperArm(c, look, near: false));
        var farForearm = puppet.Add(Bone.FarForearm, farArm, 0, 56, 11, c => BodyPainter.PaintForearm(c, look, near: false));
        var nearArm = puppet.Add(Bone.NearArm, torso, -26 * look.Build, -90, 82, c => BodyPainter.PaintUpperArm(c, look, near: true));
        var nearForearm = puppet.Add(Bone.NearForearm, nearArm, 0, 56, 81, c => BodyPainter.PaintForearm(c, look, near: true));

        // The bow is held out by the far hand while the near hand draws the string.
        var weaponHand = look.Weapon == Weapon.Bow ? farForearm : nearForearm;
        var weaponLayer = look.Weapon switch
        {
            Weapon.Bow => 10,
            Weapon.Standard => 5, // the cloth flies behind the head
            _ => 75,
        };
        puppet.Add(Bone.Weapon, weaponHand, 0, 51, weaponLayer, c => WeaponPainter.Paint(c, look), level: true);
        if (look.HasShield) puppet.Add(Bone.OffHand, farForearm, 0, 44, 70, c => WeaponPainter.PaintShield(c, look), level: true);
    }

    static void AddRods(Puppet puppet)
    {
        foreach (var (hand, rod) in new[] { (Bone.NearForearm, Bone.NearRod), (Bone.FarForearm, Bone.FarRod) })
            puppet.Add(rod, puppet.PartOf(hand), 0, 44, -5, PaintRod, level: true);
    }

    static void PaintRod(SKCanvas canvas)
    {
        canvas.Line("M0,0 L0,560", Palette.Ink.Fade(0.85f), 5);
        canvas.Line("M-1,0 L-1,560", Palette.Umber.Lighter(0.3f), 1.8f);
        canvas.Dot(0, 0, 5, Palette.Ink);
    }

    static PuppetPart AddHorse(Puppet puppet, PuppetLook look, SKColor coat, Stature stature)
    {
        var size = HorseSize * stature.Mount;
        var trunk = AddScaled(Bone.Horse, null, -14, -SaddleOf(stature) / size, 25, c => HorsePainter.PaintTrunk(c, look, coat));
        AddScaled(Bone.HorseTail, trunk, -96, 18, 22, c => HorsePainter.PaintTail(c, coat));
        AddScaled(Bone.HorseNeck, trunk, 76, 18, 26, c => HorsePainter.PaintNeck(c, look, coat));
        AddLeg(Bone.HorseBackFar, -58, 8, c => HorsePainter.PaintBackLeg(c, coat.Darker(0.35f)));
        AddLeg(Bone.HorseFrontFar, 74, 9, c => HorsePainter.PaintFrontLeg(c, coat.Darker(0.35f)));
        AddLeg(Bone.HorseBackNear, -78, 23, c => HorsePainter.PaintBackLeg(c, coat));
        AddLeg(Bone.HorseFrontNear, 58, 24, c => HorsePainter.PaintFrontLeg(c, coat));
        return trunk;

        void AddLeg(Bone bone, float x, int layer, Action<SKCanvas> paint) => AddScaled(bone, trunk, x, 74, layer, c =>
        {
            c.Scale(1, stature.Legs);
            paint(c);
        });

        PuppetPart AddScaled(Bone bone, PuppetPart? parent, float x, float y, int layer, Action<SKCanvas> paint) =>
            puppet.Add(bone, parent, x * size, y * size, layer, c =>
            {
                c.Scale(size);
                paint(c);
            });
    }

    static void AddEngine(Puppet puppet, PuppetLook look, float size)
    {
        var frame = Add(Bone.Engine, null, -96, 0, -2, EnginePainter.PaintFrame);
        Add(Bone.Beam, frame, 0, -182, -1, EnginePainter.PaintBeam);

        PuppetPart Add(Bone bone, PuppetPart? parent, float x, float y, int layer, Action<SKCanvas, PuppetLook> paint) =>
            puppet.Add(bone, parent, x * size, y * size, layer, c =>
            {
                c.Scale(size);
                paint(c, look);
            });
    }
}
