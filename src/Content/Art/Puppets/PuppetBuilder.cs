using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>Joins the painted pieces into a figure. Layers decide what lies in front: far side first, near arm last.</summary>
public static class PuppetBuilder
{
    const float HipHeight = 172;
    const float SaddleHeight = 208;
    const float HorseScale = 1.17f, HorseLegLength = 104;

    /// <summary>Height of a fallen figure's hip, and of a fallen horse's back.</summary>
    const float LyingHipHeight = 42, LyingHorseHeight = 124;

    public static Puppet Build(PuppetLook look, Proportions? proportions = null)
    {
        proportions ??= Proportions.Adult;
        var legScale = proportions.Legs * look.LegLength;
        var puppet = new Puppet();
        if (look.Role == Role.Engineer) AddSiegeEngine(puppet, look, proportions.Mount);
        PuppetPart body;
        if (look.Horse is { } coat)
        {
            var horse = AddHorse(puppet, look, coat, proportions);
            body = puppet.Add(Bone.Body, horse, -8, -12, 0, _ => { });
        }
        else
        {
            body = puppet.Add(Bone.Body, null, 0, -HipHeight * legScale, 0, _ => { });
        }
        AddLegs(puppet, look, body, legScale);
        AddUpperBody(puppet, look, body, proportions);
        if (look.HasRods) AddRods(puppet);
        return puppet;
    }

    /// <summary>How far a pose lowers a figure: crouching bends the legs, and a fall ends on the ground.</summary>
    public static float GetSinkDepth(PuppetLook look, Stance stance, float adultDepth, Proportions proportions)
    {
        var legScale = proportions.Legs * look.LegLength;
        return (look.Horse is not null, stance) switch
        {
            (true, Stance.Death) => GetSaddleHeight(proportions) - LyingHorseHeight * proportions.Mount,
            (true, _) => adultDepth * proportions.Mount,
            (_, Stance.Death) => HipHeight * legScale - LyingHipHeight,
            _ => adultDepth * legScale,
        };
    }

    static float GetSaddleHeight(Proportions proportions) => (SaddleHeight - HorseLegLength * HorseScale * (1 - proportions.Legs)) * proportions.Mount;

    static void AddLegs(Puppet puppet, PuppetLook look, PuppetPart body, float legScale)
    {
        var farThigh = Add(Bone.FarThigh, body, 16, 2, look.Horse is null ? 20 : 4, c => BodyPainter.PaintThigh(c, look, isNear: false));
        Add(Bone.FarShin, farThigh, 0, 76 * legScale, look.Horse is null ? 19 : 3, c => BodyPainter.PaintShin(c, look, isNear: false));
        var nearThigh = Add(Bone.NearThigh, body, -12, 2, 32, c => BodyPainter.PaintThigh(c, look, isNear: true));
        Add(Bone.NearShin, nearThigh, 0, 76 * legScale, 31, c => BodyPainter.PaintShin(c, look, isNear: true));
        var hasLongGown = look.Garment == Garment.Robe && look.Horse is null;
        Add(Bone.Skirt, body, 0, 0, 40, c =>
        {
            if (hasLongGown) BodyPainter.PaintGown(c, look);
            else BodyPainter.PaintTassets(c, look);
        });

        PuppetPart Add(Bone bone, PuppetPart parent, float x, float y, int layer, Action<SKCanvas> paint) => puppet.Add(bone, parent, x, y, layer, c =>
        {
            c.Scale(1, legScale);
            paint(c);
        });
    }

    static void AddUpperBody(Puppet puppet, PuppetLook look, PuppetPart body, Proportions proportions)
    {
        var torso = puppet.Add(Bone.Torso, body, 0, 0, 50, c => BodyPainter.PaintTorso(c, look));
        if (look.HasBackFlags) puppet.Add(Bone.Flags, torso, -22, -76, 1, c => BackPainter.PaintFlags(c, look));
        if (look.HasCloak || look.Garment == Garment.Robe) puppet.Add(Bone.Sash, body, -28, 0, 3, c => BackPainter.PaintSash(c, look));
        if (look.HasCloak) puppet.Add(Bone.Cloak, torso, -16, -106, 2, c => BackPainter.PaintCloak(c, look));

        puppet.Add(Bone.Head, torso, 6, -112, 60, c =>
        {
            c.Scale(1.1f * proportions.Head, 1.1f * proportions.Head * look.FaceLength);
            HeadPainter.PaintWithHeadgear(c, look, proportions.Hat);
        });

        var farArm = puppet.Add(Bone.FarArm, torso, 32 * look.Build, -90, 12, c => BodyPainter.PaintUpperArm(c, look, isNear: false));
        var farForearm = puppet.Add(Bone.FarForearm, farArm, 0, 56, 11, c => BodyPainter.PaintForearm(c, look, isNear: false));
        var nearArm = puppet.Add(Bone.NearArm, torso, -26 * look.Build, -90, 82, c => BodyPainter.PaintUpperArm(c, look, isNear: true));
        var nearForearm = puppet.Add(Bone.NearForearm, nearArm, 0, 56, 81, c => BodyPainter.PaintForearm(c, look, isNear: true));

        // The bow is held out by the far hand while the near hand draws the string.
        var weaponHand = look.Weapon == Weapon.Bow ? farForearm : nearForearm;
        var weaponLayer = look.Weapon switch
        {
            Weapon.Bow => 10,
            Weapon.Standard => 5, // the cloth flies behind the head
            _ => 75,
        };
        puppet.Add(Bone.Weapon, weaponHand, 0, 51, weaponLayer, c => WeaponPainter.Paint(c, look), keepsAngle: true);
        if (look.HasShield) puppet.Add(Bone.OffHand, farForearm, 0, 44, 70, c => WeaponPainter.PaintShield(c, look), keepsAngle: true);
    }

    static void AddRods(Puppet puppet)
    {
        foreach (var (hand, rod) in new[] { (Bone.NearForearm, Bone.NearRod), (Bone.FarForearm, Bone.FarRod) })
            puppet.Add(rod, puppet.GetPart(hand), 0, 44, -5, PaintRod, keepsAngle: true);
    }

    static void PaintRod(SKCanvas canvas)
    {
        canvas.Stroke("M0,0 L0,560", Palette.Ink.Fade(0.85f), 5);
        canvas.Stroke("M-1,0 L-1,560", Palette.Umber.Lighter(0.3f), 1.8f);
        canvas.Dot(0, 0, 5, Palette.Ink);
    }

    static PuppetPart AddHorse(Puppet puppet, PuppetLook look, SKColor coat, Proportions proportions)
    {
        var size = HorseScale * proportions.Mount;
        var body = AddScaled(Bone.Horse, null, -14, -GetSaddleHeight(proportions) / size, 25, c => HorsePainter.PaintBody(c, look, coat));
        AddScaled(Bone.HorseTail, body, -96, 18, 22, c => HorsePainter.PaintTail(c, coat));
        AddScaled(Bone.HorseNeck, body, 76, 18, 26, c => HorsePainter.PaintNeck(c, look, coat));
        AddLeg(Bone.HorseBackFar, -58, 8, c => HorsePainter.PaintBackLeg(c, coat.Darker(0.35f)));
        AddLeg(Bone.HorseFrontFar, 74, 9, c => HorsePainter.PaintFrontLeg(c, coat.Darker(0.35f)));
        AddLeg(Bone.HorseBackNear, -78, 23, c => HorsePainter.PaintBackLeg(c, coat));
        AddLeg(Bone.HorseFrontNear, 58, 24, c => HorsePainter.PaintFrontLeg(c, coat));
        return body;

        void AddLeg(Bone bone, float x, int layer, Action<SKCanvas> paint) => AddScaled(bone, body, x, 74, layer, c =>
        {
            c.Scale(1, proportions.Legs);
            paint(c);
        });

        PuppetPart AddScaled(Bone bone, PuppetPart? parent, float x, float y, int layer, Action<SKCanvas> paint) =>
            puppet.Add(bone, parent, x * size, y * size, layer, c =>
            {
                c.Scale(size);
                paint(c);
            });
    }

    static void AddSiegeEngine(Puppet puppet, PuppetLook look, float size)
    {
        var frame = Add(Bone.Engine, null, -96, 0, -2, SiegeEnginePainter.PaintFrame);
        Add(Bone.Beam, frame, 0, -182, -1, SiegeEnginePainter.PaintBeam);

        PuppetPart Add(Bone bone, PuppetPart? parent, float x, float y, int layer, Action<SKCanvas, PuppetLook> paint) =>
            puppet.Add(bone, parent, x * size, y * size, layer, c =>
            {
                c.Scale(size);
                paint(c, look);
            });
    }
}
