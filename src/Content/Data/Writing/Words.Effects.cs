namespace Morvesk.Content.Data.Writing;

// Values are in the order in which the rules read them.
public static partial class Words
{
    /// <summary>A duration in turn ends of both sides; 99 is permanent.</summary>
    const int ForGood = 99;

    const int Always = 10000;

    public static Deed Damage(int amount) => Make(16, $"Deal {amount} damage to {{0}}", Look.Strike, amount);

    public static Deed StrikeFromAfar() => Make(32, "Deal damage equal to its attack to {0}", Look.Strike, Always);

    public static Deed Blast(int amount, Shape shape, int splash) =>
        Make(35, $"Deal {amount} damage to {{0}}, then {splash} to everyone on {shape.Words}", Look.Thunder, amount, shape.Number, splash);

    /// <summary>There is no upper limit: an unhurt unit gets stronger.</summary>
    public static Deed Heal(int amount) => Make(37, $"Give {{0}} +{amount} health", Look.Healing, amount, 0);

    public static Deed HealAndCure(int amount) =>
        Make(37, $"Give {{0}} +{amount} health and end its bad states", Look.Healing, amount, (int)Nature.Ailment);

    public static Deed Cure() => Make(34, "End the bad states of {0}", Look.Healing, (int)Nature.Ailment);

    public static Deed Strip() => Make(34, "End the good states of {0}", Look.Weakness, (int)Nature.Boon);

    public static Step Reveal() => Make(34, "Reveal all enemy units in Ambush", Look.Counsel, (int)Nature.Hidden).To(EnemyUnits);

    public static Deed SetHealth(int health) => Make(11, $"Set the health of {{0}} to {health}", Look.Weakness, health);

    /// <summary>Lasts as long as the unit is on the board.</summary>
    public static Deed ChangeAttack(int by) => Make(36, $"Give {{0}} {by:+0;-0} attack", by > 0 ? Look.Strength : Look.Weakness, 1, 0, by);

    /// <summary>Changes attack for a while. For a permanent change, use <see cref="ChangeAttack"/>: states of a kind merge and end together.</summary>
    public static Deed Strengthen(int attack, int turns) =>
        Make(17, $"Give {{0}} {attack:+0;-0} attack{During(turns)}", attack < 0 ? Look.Weakness : Look.Strength, attack, 0, turns);

    public static Deed Toughen(int health) => Make(17, $"Give {{0}} +{health} health", Look.Strength, 0, health, ForGood);

    /// <summary>More attack and health, as long as the unit is on the board.</summary>
    public static Deed Promote(int attack, int health) =>
        Make(36, $"Give {{0}} +{attack} attack and +{health} health", Look.Strength, 1, 0, attack).And(Make(37, "", Look.Strength, health, 0));

    public static Deed Give(State state, int value = 0, int turns = ForGood) =>
        Give($"Give {{0}} {state.With(value)}", state.Look, state, value, turns);

    public static Deed GiveOneOf(params State[] states) =>
        Make(26, $"Give {{0}} one of these at random: {string.Join(", ", states.Select(state => state.Name))}", Look.Strength,
            [.. states.Select(state => state.Number)]);

    public static Deed MoveLike(Troops troops, int turns = ForGood) =>
        Give($"Make {{0}} move like {troops.Many}", Look.Haste, OtherLegs, OneType(troops), turns);

    public static Deed ShootLike(Troops troops, int turns = ForGood) =>
        Give($"Let {{0}} shoot like {troops.Many}", Look.Volley, OtherAim, OneType(troops), turns);

    /// <summary>All health above a limit becomes attack, and turns back when the state ends.</summary>
    public static Deed GoMad(int healthLeft, int turns = ForGood) =>
        Give($"Turn all but {healthLeft} health of {{0}} into attack", Look.Strength, Frenzy, healthLeft, turns);

    public static Deed HealForEach(Troops troops) =>
        Make(15, $"Give {{0}} +1 health for each of your {troops.Many}", Look.Healing, OneType(troops), 1);

    public static Deed StrengthenForEach(Troops troops) =>
        Make(15, $"Give {{0}} +1 attack for each of your {troops.Many}", Look.Strength, OneType(troops), 2);

    public static Deed DamageForEach(Troops troops) =>
        Make(39, $"Deal 1 damage for each of your {troops.Many} to {{0}}", Look.Volley, OneType(troops), 2);

    /// <summary>The change stays with the card wherever it goes.</summary>
    public static Deed ChangeCost(int by) =>
        Give($"Make {{0}} cost {Points(Math.Abs(by))} {(by < 0 ? "less" : "more")}", by < 0 ? Look.Supplies : Look.Hindrance, Price, by, ForGood);

    public static Deed ActAgain() => Make(1, "Make {0} ready to act again", Look.Haste);

    public static Deed Rally() => Make(46, "Free {0} from Confusion", Look.Order);

    static Deed Give(string text, Look look, State state, int value, int turns) =>
        Make(2, text + During(turns), look, state.Number, ForGood, turns, Always, value);

    static Deed Make(int kind, string text, Look look, params int[] values) => new(new Effect(kind, text, look, values));

    static int OneType(Troops troops) => (int)troops.Types.Single();

    static string During(int turns) => turns < ForGood ? $" for {Rounds.Of(turns)}" : "";
}
