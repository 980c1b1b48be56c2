using static Morvesk.Platform.ExitCondition;

namespace Morvesk;

/// <summary>The movements of all puppets. A blow, an arrow and a stone all land after half a second, and the attacker is back after one.</summary>
static class PuppetMotions
{
    public const string Death = "Death", Gone = "Gone", Down = "Down";

    /// <summary>How long both figures hold still at a blow.</summary>
    const float HitStop = 0.067f;

    static readonly PuppetMotion Rest = new(("Idle", 0.14f, Ease.OutQuad));

    static readonly PuppetMotion SetOff = new(("Charge", 0.1f, Ease.OutQuad));

    static readonly PuppetMotion Run = new(("Charge", 0), ("Stride", 0.17f), ("Charge", 0.34f))
    {
        Loops = true, Height = [(0, 0), (0.085f, 16, Ease.OutSine), (0.17f, 0, Ease.InSine), (0.255f, 16, Ease.OutSine), (0.34f, 0, Ease.InSine)],
    };

    static readonly PuppetMotion Gallop = new(("Charge", 0), ("Stride", 0.2f), ("Charge", 0.4f))
    {
        Loops = true, Height = [(0, 12), (0.2f, 0, Ease.InOutSine), (0.4f, 12, Ease.InOutSine)],
    };

    static readonly PuppetMotion Thrust = new(
        ("WindUp", 0.32f, Ease.OutQuad), ("Combat", 0.5f, Ease.InCubic), ("Combat", 0.5f + HitStop), ("Follow", 0.66f), ("Idle", 1))
    {
        LungeFraction = [(0, 0), (0.32f, -0.18f, Ease.OutQuad), (0.5f, 1, Ease.InCubic), (0.5f + HitStop, 1), (0.95f, 0, Ease.InOutQuad)],
    };

    static readonly PuppetMotion Cut = new(("WindUp", 0.36f, Ease.OutQuad), ("Combat", 0.5f, Ease.InQuad), ("Combat", 0.5f + HitStop), ("Follow", 0.66f, Ease.OutQuad), ("Idle", 1))
    {
        LungeFraction = [(0, 0), (0.32f, -0.12f, Ease.OutQuad), (0.5f, 1, Ease.InCubic), (0.5f + HitStop, 1), (0.95f, 0, Ease.InOutQuad)],
        Height = [(0, 0), (0.36f, 26, Ease.OutQuad), (0.5f, 0, Ease.InQuad)],
    };

    /// <summary>The arrow leaves the string a moment before it lands.</summary>
    static readonly PuppetMotion Shot = new(("WindUp", 0.14f, Ease.OutQuad), ("Combat", 0.3f, Ease.OutQuad), ("Combat", 0.36f), ("Follow", 0.41f, Ease.OutQuad), ("Follow", 0.64f), ("Idle", 1))
    {
        LungeFraction = [(0.36f, 0), (0.41f, -0.1f, Ease.OutQuad), (0.64f, 0, Ease.InOutQuad)],
    };

    static readonly PuppetMotion Throw = new(("WindUp", 0.2f, Ease.OutQuad), ("Combat", 0.34f, Ease.InQuad), ("Follow", 0.42f, Ease.OutQuad), ("Follow", 0.66f), ("Idle", 1))
    {
        LungeFraction = [(0.3f, 0), (0.36f, -0.08f), (0.64f, 0, Ease.InOutQuad)],
    };

    static readonly PuppetMotion Skill = new(("WindUp", 0.18f, Ease.OutQuad), ("Skill", 0.36f, Ease.OutBack), ("Skill", 0.9f), ("Idle", 1.2f))
    {
        AddedLight = [(0, 0), (0.36f, 0.5f, Ease.InQuad), (0.55f, 0.22f), (0.9f, 0.2f), (1.15f, 0)],
        Height = [(0.1f, 0), (0.28f, 22, Ease.OutQuad), (0.4f, 0, Ease.InQuad)],
    };

    static readonly PuppetMotion Damage = new(("Damage", 0), ("Damage", 0.17f), ("Idle", 0.35f))
    {
        LungeFraction = [(0, -0.06f), (HitStop, -0.1f), (0.14f, -0.38f, Ease.OutQuad), (0.35f, 0, Ease.InOutQuad)],
        AddedLight = [(0, 1), (HitStop, 1), (0.2f, 0, Ease.OutQuad)],
    };

    /// <summary>Staggers and falls, and is gone after one and a half seconds.</summary>
    static readonly PuppetMotion Fall = new(("Damage", 0.1f, Ease.OutQuad), ("WindUp", 0.26f), (Death, 0.5f, Ease.InQuad), (Death, 1.5f))
    {
        LungeFraction = [(0, 0), (0.26f, -0.16f), (0.5f, -0.36f)],
        Height = [(0.5f, 0), (0.56f, 14, Ease.OutQuad), (0.63f, 0, Ease.InQuad)],
        Opacity = [(1.05f, 1), (1.45f, 0)],
    };

    static readonly PuppetMotion Lie = new((Death, 0.3f, Ease.InQuad));
    static readonly PuppetMotion Vanish = new((Death, 0)) { Opacity = [(0, 0)] };

    static readonly Dictionary<(PuppetMotion March, PuppetMotion Strike), StateMachine> Machines = new[] { Run, Gallop }
        .SelectMany(march => new[] { Thrust, Cut, Shot, Throw }.Select(strike => (march, strike)))
        .ToDictionary(motions => motions, motions => CreateStateMachine(motions.march, motions.strike));

    public static StateMachine GetStateMachine(PuppetSheet sheet) => Machines[(sheet.HasHorse ? Gallop : Run, GetStrike(sheet.Weapon))];

    static PuppetMotion GetStrike(string weapon) => weapon switch
    {
        "Bow" or "Crossbow" => Shot,
        "Engine" => Throw,
        "Spear" or "SerpentSpear" or "DaggerAxe" or "Standard" => Thrust,
        _ => Cut,
    };

    static StateMachine CreateStateMachine(PuppetMotion march, PuppetMotion strike) => new StateMachine()
        .FromAnyState()
            .To(Death, Fired("death")).To("Damage", Fired("damage")).To("Combat", Fired("combat")).To("Skill", Fired("skill"))
            .To("SetOff", Fired("charge")).To("Idle", Fired("idle")).To(Down, Is("dead", true))
        .State("Idle", Rest.ToMotion("Idle"))
        .State("SetOff", SetOff.ToMotion("SetOff")).To("Charge", Ended)
        .State("Charge", march.ToMotion("Charge"))
        .State("Combat", strike.ToMotion("Combat")).To("Idle", Ended)
        .State("Skill", Skill.ToMotion("Skill")).To("Idle", Ended)
        .State("Damage", Damage.ToMotion("Damage")).To("Idle", Ended)
        .State(Death, Fall.ToMotion(Death)).To(Gone, Ended)
        .State(Gone, Vanish.ToMotion(Gone))
        .State(Down, Lie.ToMotion(Down)).To("Idle", Is("dead", false));
}
