namespace Morvesk.Server;

/// <summary>What kind of battle it is: battle_type. 1 and 2 are fought against the computer when nobody came.</summary>
enum BattleKind
{
    Free = 1,
    Ranked = 2,
    Room = 3,
    Practice = 9,
}
