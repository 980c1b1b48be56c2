using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>
/// Stride is a charge with the other foot forward. WindUp comes before the blow of Combat, and Follow after it. Damage is the
/// flinch of whoever is hit. Speak is for scenes, with a raised hand.
/// </summary>
public enum Stance { Idle, Charge, Combat, Skill, Damage, Death, Stride, WindUp, Follow, Speak }

/// <summary>The key poses. Arms follow the way the weapon is held; legs follow the ground or the saddle.</summary>
public static class Poses
{
    public static Pose Of(PuppetLook look, Stance stance)
    {
        if (stance == Stance.Speak)
            return Of(look, Stance.Idle).With(changes: [(Bone.FarArm, -18), (Bone.FarForearm, -98), (Bone.Torso, 5), (Bone.Head, -3)]);
        var pose = look.Weapon switch
        {
            Weapon.Bow => HoldBow(stance),
            Weapon.Crossbow => HoldCrossbow(stance),
            Weapon.Sword or Weapon.Mace or Weapon.Hammer => HoldBlade(stance, look.HasShield),
            Weapon.Fan or Weapon.Flute or Weapon.None => HoldFan(stance),
            Weapon.Scroll => HoldObject(stance, 12),
            Weapon.Zither => HoldObject(stance, -16),
            Weapon.Halberd or Weapon.Glaive or Weapon.Axe => HoldPole(stance, isSlashing: true),
            _ => HoldPole(stance, isSlashing: false),
        };
        return look.Horse is null ? PoseOnFoot(pose, stance) : PoseOnHorse(pose, stance);
    }

    static Pose PoseArms(float near, float nearForearm, float far, float farForearm, float weapon) => new()
    {
        [Bone.NearArm] = near, [Bone.NearForearm] = nearForearm, [Bone.FarArm] = far, [Bone.FarForearm] = farForearm, [Bone.Weapon] = weapon,
    };

    /// <param name="isSlashing">True for blades that strike from above; points thrust from the hip.</param>
    static Pose HoldPole(Stance stance, bool isSlashing) => stance switch
    {
        Stance.Idle => PoseArms(-40, -54, 8, -40, 5),
        Stance.WindUp => isSlashing ? PoseArms(-148, -34, -96, -54, -46) : PoseArms(62, -112, -10, -84, 88),
        Stance.Follow => isSlashing ? PoseArms(-22, -30, -12, -60, 124) : PoseArms(-44, -34, -24, -74, 94),
        Stance.Charge or Stance.Stride => PoseArms(34, -84, -34, -34, 74),
        Stance.Combat => PoseArms(-52, -30, -29, -77, 92),
        Stance.Skill => PoseArms(-88, -48, 18, -62, 14),
        Stance.Damage => PoseArms(-70, -20, -100, -18, -28),
        _ => PoseArms(8, -14, 168, 10, 92),
    };

    static Pose HoldBlade(Stance stance, bool hasShield)
    {
        var pose = stance switch
        {
            Stance.Idle => PoseArms(6, -62, -16, -24, 38),
            Stance.WindUp => PoseArms(-150, -62, -70, -30, -64),
            Stance.Follow => PoseArms(-28, -16, 30, -54, 132),
            Stance.Charge or Stance.Stride => PoseArms(118, 26, -60, -26, -34),
            Stance.Combat => PoseArms(-84, -8, 24, -60, 82),
            Stance.Skill => PoseArms(-88, -44, 18, -62, 16),
            Stance.Damage => PoseArms(42, -40, -104, -20, -48),
            _ => PoseArms(8, -14, 168, 10, 94),
        };
        return hasShield && stance != Stance.Death
            ? pose.With(changes: [(Bone.FarArm, -34), (Bone.FarForearm, -50)])
            : pose;
    }

    static Pose HoldBow(Stance stance) => stance switch
    {
        Stance.Idle => PoseArms(8, -74, -30, -30, 18),
        Stance.WindUp => PoseArms(-74, -22, -84, -8, 0),
        Stance.Follow => PoseArms(-20, -96, -88, -4, -10),
        Stance.Charge or Stance.Stride => PoseArms(-20, -66, -62, -18, 6),
        Stance.Combat => PoseArms(-57, -69, -86, -6, -2),
        Stance.Skill => PoseArms(-86, -56, -122, -6, -38),
        Stance.Damage => PoseArms(40, -30, -112, 20, 36),
        _ => PoseArms(8, -14, 168, 10, -86),
    };

    static Pose HoldCrossbow(Stance stance) => stance switch
    {
        Stance.Idle => PoseArms(2, -74, -20, -56, -18),
        Stance.WindUp => PoseArms(-38, -54, -60, -30, 8),
        Stance.Follow => PoseArms(-40, -62, -70, -30, -16),
        Stance.Charge or Stance.Stride => PoseArms(-6, -84, -30, -60, 4),
        Stance.Combat => PoseArms(-46, -50, -66, -26, 0),
        Stance.Skill => PoseArms(-60, -66, -92, -30, -34),
        Stance.Damage => PoseArms(10, -70, -110, -10, -58),
        _ => PoseArms(-30, -20, 168, 10, 4),
    };

    static Pose HoldFan(Stance stance) => stance switch
    {
        Stance.Idle => PoseArms(-8, -58, -14, -44, 46),
        Stance.WindUp => PoseArms(-140, -58, -40, -66, -24),
        Stance.Follow => PoseArms(-40, -14, -20, -70, 116),
        Stance.Charge or Stance.Stride => PoseArms(-64, -26, 16, -40, 64),
        Stance.Combat => PoseArms(-88, -12, -30, -70, 78),
        Stance.Skill => PoseArms(10, -92, -94, -26, 48),
        Stance.Damage => PoseArms(-110, 10, -110, -26, -30),
        _ => PoseArms(-20, -14, 168, 10, 96),
    };

    /// <summary>Things that must be fully visible stay in front of the chest and never cover the face.</summary>
    static Pose HoldObject(Stance stance, float turn) => stance switch
    {
        Stance.Skill => PoseArms(-84, -24, -132, -14, turn - 12),
        Stance.Damage => PoseArms(-24, -50, -112, -26, turn + 24),
        _ => HoldFan(stance).With(changes: [(Bone.Weapon, turn)]),
    };

    static Pose PoseOnFoot(Pose arms, Stance stance) => stance switch
    {
        Stance.Idle => arms.With(changes: [(Bone.Torso, 2), (Bone.NearThigh, 13), (Bone.NearShin, -5), (Bone.FarThigh, -17), (Bone.FarShin, 12)]),
        Stance.Charge => arms.With(new SKPoint(0, 8),
            (Bone.Body, 9), (Bone.Torso, 9), (Bone.Head, -10), (Bone.Skirt, 4), (Bone.Cloak, 26), (Bone.Sash, 14), (Bone.Flags, -8),
            (Bone.NearThigh, 26), (Bone.NearShin, 34), (Bone.FarThigh, -56), (Bone.FarShin, 36)),
        Stance.Stride => arms.With(new SKPoint(0, 8),
            (Bone.Body, 9), (Bone.Torso, 6), (Bone.Head, -8), (Bone.Skirt, 0), (Bone.Cloak, 34), (Bone.Sash, 28), (Bone.Flags, -2),
            (Bone.NearThigh, -54), (Bone.NearShin, 36), (Bone.FarThigh, 28), (Bone.FarShin, 34)),
        Stance.WindUp => arms.With(new SKPoint(-16, 8),
            (Bone.Torso, -12), (Bone.Head, 6), (Bone.Skirt, -2), (Bone.Cloak, 6), (Bone.Sash, 2), (Bone.Flags, 6),
            (Bone.NearThigh, 22), (Bone.NearShin, 14), (Bone.FarThigh, -38), (Bone.FarShin, 18), (Bone.Beam, -10)),
        Stance.Follow => arms.With(new SKPoint(22, 24),
            (Bone.Torso, 20), (Bone.Head, -14), (Bone.Skirt, 4), (Bone.Cloak, 26), (Bone.Sash, 20), (Bone.Flags, -10),
            (Bone.NearThigh, 40), (Bone.NearShin, 0), (Bone.FarThigh, -54), (Bone.FarShin, 50), (Bone.Beam, 88)),
        Stance.Combat => arms.With(new SKPoint(16, 18),
            (Bone.Torso, 12), (Bone.Head, -8), (Bone.Skirt, 2), (Bone.Cloak, 18), (Bone.Sash, 10), (Bone.Flags, -4),
            (Bone.NearThigh, 36), (Bone.NearShin, -2), (Bone.FarThigh, -48), (Bone.FarShin, 44), (Bone.Beam, 74)),
        Stance.Skill => arms.With(new SKPoint(0, 2),
            (Bone.Torso, -8), (Bone.Head, -4), (Bone.Cloak, 12), (Bone.Sash, 18), (Bone.Flags, 6),
            (Bone.NearThigh, 14), (Bone.NearShin, -2), (Bone.FarThigh, -16), (Bone.FarShin, 12), (Bone.Beam, 96)),
        Stance.Damage => arms.With(new SKPoint(-18, 10),
            (Bone.Body, -10), (Bone.Torso, -14), (Bone.Head, 20), (Bone.Cloak, -12), (Bone.Sash, -34), (Bone.Skirt, -4),
            (Bone.NearThigh, 28), (Bone.NearShin, 10), (Bone.FarThigh, -30), (Bone.FarShin, 12)),
        _ => arms.With(new SKPoint(10, 130),
            (Bone.Body, -84), (Bone.Torso, -4), (Bone.Head, 8), (Bone.Cloak, -22), (Bone.Sash, -30), (Bone.Flags, 50),
            (Bone.NearThigh, -4), (Bone.NearShin, 8), (Bone.FarThigh, -34), (Bone.FarShin, 56)),
    };

    static Pose PoseOnHorse(Pose arms, Stance stance)
    {
        var seated = arms.With(changes: [(Bone.NearThigh, -42), (Bone.NearShin, 52), (Bone.FarThigh, -50), (Bone.FarShin, 52), (Bone.Skirt, -6)]);
        return stance switch
        {
            Stance.Idle => seated.With(changes: [(Bone.HorseFrontNear, 2), (Bone.HorseFrontFar, -12), (Bone.HorseBackNear, 4),
                (Bone.HorseBackFar, -6)]),
            Stance.Charge => seated.With(new SKPoint(0, -14),
                (Bone.Horse, -5), (Bone.HorseNeck, 14), (Bone.HorseTail, 40), (Bone.Torso, 16), (Bone.Head, -8), (Bone.Cloak, 30),
                (Bone.HorseFrontNear, -58), (Bone.HorseFrontFar, -34), (Bone.HorseBackNear, 50), (Bone.HorseBackFar, 30)),
            Stance.Stride => seated.With(new SKPoint(0, -2),
                (Bone.Horse, 5), (Bone.HorseNeck, 2), (Bone.HorseTail, 22), (Bone.Torso, 12), (Bone.Head, -6), (Bone.Cloak, 18),
                (Bone.HorseFrontNear, 30), (Bone.HorseFrontFar, 46), (Bone.HorseBackNear, -40), (Bone.HorseBackFar, -22)),
            Stance.WindUp => seated.With(new SKPoint(-10, -18),
                (Bone.Horse, -15), (Bone.HorseNeck, -6), (Bone.HorseTail, 14), (Bone.Torso, -2), (Bone.Cloak, 8),
                (Bone.HorseFrontNear, -48), (Bone.HorseFrontFar, -22), (Bone.HorseBackNear, 14), (Bone.HorseBackFar, 4)),
            Stance.Combat or Stance.Follow => seated.With(new SKPoint(16, -4),
                (Bone.Horse, 2), (Bone.HorseNeck, 18), (Bone.HorseTail, 24), (Bone.Torso, 18), (Bone.Head, -10), (Bone.Cloak, 22),
                (Bone.HorseFrontNear, -34), (Bone.HorseFrontFar, 8), (Bone.HorseBackNear, 26), (Bone.HorseBackFar, -10)),
            Stance.Skill => seated.With(new SKPoint(0, -34),
                (Bone.Horse, -30), (Bone.HorseNeck, -4), (Bone.HorseTail, 26), (Bone.Body, 22), (Bone.Cloak, 16),
                (Bone.HorseFrontNear, -62), (Bone.HorseFrontFar, -30), (Bone.HorseBackNear, 26), (Bone.HorseBackFar, 10)),
            Stance.Damage => seated.With(new SKPoint(-14, 0),
                (Bone.Horse, -8), (Bone.HorseNeck, -16), (Bone.Torso, -20), (Bone.Head, 18),
                (Bone.HorseFrontNear, -24), (Bone.HorseFrontFar, -40), (Bone.HorseBackNear, 12), (Bone.HorseBackFar, -8)),
            _ => seated.With(new SKPoint(0, 84),
                (Bone.Horse, 12), (Bone.HorseNeck, 44), (Bone.HorseTail, -12), (Bone.Body, 24), (Bone.Torso, 30), (Bone.Head, 22),
                (Bone.NearArm, -56), (Bone.NearForearm, -12), (Bone.FarArm, -70), (Bone.FarForearm, -6),
                (Bone.HorseFrontNear, -84), (Bone.HorseFrontFar, -70), (Bone.HorseBackNear, -70), (Bone.HorseBackFar, -84)),
        };
    }
}
