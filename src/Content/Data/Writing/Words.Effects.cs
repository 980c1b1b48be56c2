namespace Morvesk.Content.Data.Writing;

// Values are in the order in which the rules read them.
public static partial class Words
{
    /// <summary>A duration in turn ends of both sides; 99 is permanent.</summary>
    const int Permanent = 99;

    const int Always = 10000;

    public static EffectGroup Damage(int amount) => Make(16, $"Deal {amount} damage to {{0}}", EffectLook.Strike, amount);

    public static EffectGroup StrikeFromAfar() => Make(32, "Deal damage equal to its attack to {0}", EffectLook.Strike, Always);

    public static EffectGroup Blast(int amount, Shape shape, int splash) =>
        Make(35, $"Deal {amount} damage to {{0}}, then {splash} to everyone on {shape.Text}", EffectLook.Thunder, amount, shape.Number, splash);

    /// <summary>There is no upper limit: an unhurt unit gets stronger.</summary>
    public static EffectGroup Heal(int amount) => Make(37, $"Give {{0}} +{amount} health", EffectLook.Healing, amount, 0);

    public static EffectGroup HealAndCure(int amount) =>
        Make(37, $"Give {{0}} +{amount} health and end its bad states", EffectLook.Healing, amount, (int)Nature.Ailment);

    public static EffectGroup Cure() => Make(34, "End the bad states of {0}", EffectLook.Healing, (int)Nature.Ailment);

    public static EffectGroup Dispel() => Make(34, "End the good states of {0}", EffectLook.Weakness, (int)Nature.Boon);

    public static Step Reveal() => Make(34, "Reveal all enemy units in Ambush", EffectLook.Counsel, (int)Nature.Concealment).To(EnemyUnits);

    public static EffectGroup SetHealth(int health) => Make(11, $"Set the health of {{0}} to {health}", EffectLook.Weakness, health);

    /// <summary>Lasts as long as the unit is on the board.</summary>
    public static EffectGroup ChangeAttack(int amount) =>
        Make(36, $"Give {{0}} {amount:+0;-0} attack", amount > 0 ? EffectLook.Strength : EffectLook.Weakness, 1, 0, amount);

    /// <summary>Changes attack for a while. For a permanent change, use <see cref="ChangeAttack"/>: states of a kind merge and end together.</summary>
    public static EffectGroup Strengthen(int attack, int turns) =>
        Make(17, $"Give {{0}} {attack:+0;-0} attack{FormatDuration(turns)}", attack < 0 ? EffectLook.Weakness : EffectLook.Strength, attack, 0, turns);

    public static EffectGroup Toughen(int health) => Make(17, $"Give {{0}} +{health} health", EffectLook.Strength, 0, health, Permanent);

    /// <summary>More attack and health, as long as the unit is on the board.</summary>
    public static EffectGroup Buff(int attack, int health) =>
        Make(36, $"Give {{0}} +{attack} attack and +{health} health", EffectLook.Strength, 1, 0, attack).And(Make(37, "", EffectLook.Strength, health, 0));

    public static EffectGroup Give(State state, int value = 0, int turns = Permanent) =>
        Give($"Give {{0}} {state.GetText(value)}", state.Look, state, value, turns);

    public static EffectGroup GiveOneOf(params State[] states) =>
        Make(26, $"Give {{0}} one of these at random: {string.Join(", ", states.Select(state => state.Name))}", EffectLook.Strength,
            [.. states.Select(state => state.Number)]);

    public static EffectGroup MoveLike(Troops troops, int turns = Permanent) =>
        Give($"Make {{0}} move like {troops.Plural}", EffectLook.Haste, BorrowedMoves, GetSingleType(troops), turns);

    public static EffectGroup ShootLike(Troops troops, int turns = Permanent) =>
        Give($"Let {{0}} shoot like {troops.Plural}", EffectLook.Volley, BorrowedShots, GetSingleType(troops), turns);

    /// <summary>All health above a limit becomes attack, and turns back when the state ends.</summary>
    public static EffectGroup ConvertHealthToAttack(int healthLeft, int turns = Permanent) =>
        Give($"Turn all but {healthLeft} health of {{0}} into attack", EffectLook.Strength, Frenzy, healthLeft, turns);

    public static EffectGroup HealForEach(Troops troops) =>
        Make(15, $"Give {{0}} +1 health for each of your {troops.Plural}", EffectLook.Healing, GetSingleType(troops), 1);

    public static EffectGroup StrengthenForEach(Troops troops) =>
        Make(15, $"Give {{0}} +1 attack for each of your {troops.Plural}", EffectLook.Strength, GetSingleType(troops), 2);

    public static EffectGroup DamageForEach(Troops troops) =>
        Make(39, $"Deal 1 damage for each of your {troops.Plural} to {{0}}", EffectLook.Volley, GetSingleType(troops), 2);

    /// <summary>The change stays with the card wherever it goes.</summary>
    public static EffectGroup ChangeCost(int amount) =>
        Give($"Make {{0}} cost {Points(Math.Abs(amount))} {(amount < 0 ? "less" : "more")}",
            amount < 0 ? EffectLook.Supplies : EffectLook.Hindrance, CostChange, amount, Permanent);

    public static EffectGroup ActAgain() => Make(1, "Make {0} ready to act again", EffectLook.Haste);

    public static EffectGroup CureConfusion() => Make(46, "Free {0} from Confusion", EffectLook.Order);

    static EffectGroup Give(string text, EffectLook look, State state, int value, int turns) =>
        Make(2, text + FormatDuration(turns), look, state.Number, Permanent, turns, Always, value);

    static EffectGroup Make(int kind, string text, EffectLook look, params int[] values) => new(new Effect(kind, text, look, values));

    static int GetSingleType(Troops troops) => (int)troops.Types.Single();

    static string FormatDuration(int turns) => turns < Permanent ? $" for {Rounds.Format(turns)}" : "";
}
