namespace Morvesk.Content.Data.Writing;

// What each number does is settled by the rules; here it gets its name. 1003, 1022, 1026 and 1028 do nothing by
// themselves: abilities check for them.
public static partial class Words
{
    public static readonly State Shield = new(1000, "Shield", "The next hit does no damage.", Nature.Boon) { Look = EffectLook.Ward, ActsWithoutAnimation = true };
    public static readonly State Taunt = new(1001, "Taunt", "Enemies that can reach it must attack it.", Nature.Boon) { Look = EffectLook.Order };
    public static readonly State Fury = new(1002, "Fury", "After its first move or attack in a turn it may act again.", Nature.Boon) { Look = EffectLook.Haste };
    public static readonly State Oath = new(1003, "Oath", "Sworn to its brothers. Some cards look for it.", Nature.Boon) { Look = EffectLook.Order };
    public static readonly State TwinStrike = new(1004, "Twin Strike", "After its first move or attack in a turn it may attack twice more.",
        Nature.Boon) { Look = EffectLook.Haste };
    public static readonly State Ambush = new(1005, "Ambush",
        "Unseen until it fights, forms up or is hurt. Until then it strikes first at whoever runs into it, and from its next turn on it can only attack.",
        Nature.Concealment) { Look = EffectLook.Ambush, ActsWithoutAnimation = true };
    public static readonly State Drain = new(1006, "Drain", "When it attacks, its leader gains health equal to the damage dealt.", Nature.Boon) { Look = EffectLook.Healing };
    public static readonly State Charm = new(1007, "Charm",
        "Fights for the other side, but rests this turn if it has just arrived or acted.") { Look = EffectLook.Weakness };
    public static readonly State Guard = new(1008, "Guard", "Takes all damage that its leader would take.", Nature.Boon) { Look = EffectLook.Ward };
    public static readonly State Confusion = new(1009, "Confusion", "Cannot use formations.", Nature.Ailment) { Look = EffectLook.Hindrance };
    public static readonly State FirstStrike = new(1010, "First Strike", "Strikes first in fights. Whoever falls does not strike back.", Nature.Boon) { Look = EffectLook.Haste };
    public static readonly State SureFoot = new(1011, "Sure Foot", "Marsh and mire do not hold it.", Nature.Boon) { Look = EffectLook.Haste };
    public static readonly State Supply = new(1012, "Supply", "Brings you that many more points at the start of your turns.", Nature.Boon) { Look = EffectLook.Supplies, TextFormat = "Supply {0}" };
    public static readonly State Paralysis = new(1013, "Paralysis", "Stunned: neither moves nor strikes. If cured, it still rests this turn.", Nature.Ailment) { Look = EffectLook.Hindrance };
    public static readonly State AttackUp = new(1014, "Attack up", "Stronger: more attack. A further bonus ends together with the first.", Nature.Boon) { TextFormat = "+{0} attack" };
    public static readonly State AttackDown = new(1015, "Attack down", "Weaker: less attack. A further loss ends together with the first.", Nature.Ailment) { TextFormat = "{0} attack" };
    public static readonly State HealthUp = new(1016, "Health up", "More health.", Nature.Boon) { TextFormat = "+{0} health" };
    public static readonly State Vigour = new(1017, "Vigour", "More health, for good.") { Look = EffectLook.Healing, TextFormat = "+{0} lasting health" };
    public static readonly State Recovery = new(1018, "Recovery", "Gains that much health at the end of your turns.", Nature.Boon) { Look = EffectLook.Healing, TextFormat = "Recovery {0}" };
    public static readonly State Armour = new(1019, "Armour", "Protected: takes that much less damage from every hit.", Nature.Boon) { Look = EffectLook.Ward, TextFormat = "Armour {0}" };
    public static readonly State CostChange = new(1020, "Price", "Costs more than usual to play, or less.") { PersistsOffBoard = true, TextFormat = "cost {0:+0;-0}" };
    public static readonly State Volley = new(1021, "Volley", "After its first move or attack in a turn it may shoot again.", Nature.Boon) { Look = EffectLook.Haste, TextFormat = "Volley {0}" };
    public static readonly State Silenced = new(1022, "Wound", "Silenced: its skills do not work.", Nature.Ailment) { Look = EffectLook.Hindrance };
    public static readonly State Rampage = new(1023, "Rampage", "When its turn begins, it rushes straight ahead and can do no more. At the far edge it dies instead of breaking through.",
        Nature.Ailment);
    public static readonly State ArrowWard = new(1024, "Arrow Ward", "Protected: shots do no damage, but skills do.", Nature.Boon) { Look = EffectLook.Ward };
    public static readonly State Rattan = new(1025, "Rattan", "Takes half damage, but double damage from fire.", Nature.Boon) { Look = EffectLook.Ward };
    public static readonly State AbilitySpent = new(1026, "Spent", "Its one-time skill is used up.") { Look = EffectLook.None };
    public static readonly State Charge = new(1027, "Charge",
        "Fights its way through enemies and fences in its column, but only as far as it is sent. An enemy that survives stops it.",
        Nature.Boon) { Look = EffectLook.Haste };
    public static readonly State Veteran = new(1028, "Veteran", "Has seen battle and lived. Some cards look for it.", Nature.Boon) { Look = EffectLook.Order };
    public static readonly State Stone = new(1029, "Stone", "Stunned: neither moves nor strikes, and its skills do not work. If cured, it still rests this turn.", Nature.Ailment) { Look = EffectLook.Hindrance };
    public static readonly State Held = new(1030, "Hold", "If held as its turn begins, it neither moves nor attacks, but strikes back.", Nature.Ailment) { Look = EffectLook.Hindrance };

    public static readonly State Drizzle = CreateWeather(1031, "Rain", -1);
    public static readonly State Downpour = CreateWeather(1032, "Storm", -1);
    public static readonly State Snowfall = CreateWeather(1033, "Snow", -1);
    public static readonly State Fog = CreateWeather(1034, "Fog", -1);
    public static readonly State Darkness = CreateWeather(1035, "Night", -1);
    public static readonly State Breeze = CreateWeather(1036, "Fair wind", 1);
    public static readonly State Gale = CreateWeather(1037, "Gale", 1);
    public static readonly State Sandstorm = CreateWeather(1038, "Sand wind", -1);

    public static readonly State Cover = new(1039, "Cover", "Stands on a fence of its side, which takes the damage first.") { IsVisible = false };
    public static readonly State Frenzy = new(1040, "Frenzy", "Most of its health has become attack.");
    public static readonly State BorrowedMoves = new(1041, "New Ways", "Moves like another soldier type.");
    public static readonly State BorrowedShots = new(1042, "New Aim", "Shoots like another soldier type.");
    public static readonly State Captured = new(1043, "Capture",
        "Serves the other side, but rests this turn if it has just arrived or acted.") { Look = EffectLook.Weakness };

    public static IEnumerable<State> AllStates =>
        typeof(Words).GetFields().Select(word => word.GetValue(null)).OfType<State>().OrderBy(state => state.Number);

    public static readonly StateGroup Sworn = new(2, "Oath", Oath);
    public static readonly StateGroup Seasoned = new(3, "Veteran", Veteran);

    public static readonly IReadOnlyList<StateGroup> AllStateGroups = [Sworn, Seasoned];

    // Each weather needs its own state, since no state is given twice. Its sign is beside the board, so no unit has to show it.
    static State CreateWeather(int number, string name, int change) =>
        new(number, name, $"All shots do {Math.Abs(change)} {(change < 0 ? "less" : "more")} damage.") { PersistsOffBoard = true, IsVisible = false, ShotDamageChange = change };
}
