namespace Morvesk.Content.Art.Puppets;

/// <summary>The joints that a pose may turn.</summary>
public enum Bone
{
    Body, Torso, Head, Skirt, Cloak, Flags, Sash,
    NearArm, NearForearm, FarArm, FarForearm, Weapon, OffHand,
    NearThigh, NearShin, FarThigh, FarShin,
    Horse, HorseNeck, HorseTail, HorseFrontNear, HorseFrontFar, HorseBackNear, HorseBackFar,
    Engine, Beam, NearRod, FarRod,
    Jaw, Tail, Coil, SnakeHead, NearWing, FarWing, Plume,
}
