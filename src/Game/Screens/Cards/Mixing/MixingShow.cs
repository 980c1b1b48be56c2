namespace Morvesk;

/// <summary>
/// The animation of a treasure over the fire:
/// <code>
/// show.Orbs.Show(3);                                   // while the player chooses
/// show.Start(success: true, nextLevel: 2, count: 3);
/// await Until(() => show.HasReachedResult);            // or Skip()
/// </code>
/// </summary>
sealed class MixingShow : GameComponent
{
    public const float CardWidth = 210;

    const float CardHeight = CardWidth * 4 / 3, CenterTime = 0.5f;

    /// <summary>The fire in the painted room is left of the middle.</summary>
    const float FireOffset = -112;

    static readonly Color LightColour = Color.Hex(0xFFDC98);

    readonly Animator animator;
    readonly Node treasure;
    readonly Node fire;
    readonly Image glow;
    readonly Image light;
    Tween? shaking;
    string result = "";

    /// <param name="descriptionParent">Where the result's effect is described.</param>
    public MixingShow(Node parent, Node descriptionParent) : base(parent.Box(640, 1136, "Show"))
    {
        var rays = Node.Picture("rays", 900, 900);
        (rays.Node.Name, rays.Blend, rays.Node.Position) = ("Rays", Blend.Additive, new(FireOffset, MixingClips.FinalY));
        rays.SetAlpha(0);
        new Rotate_Z(rays.Node).RotateSpeed = 2;

        var hearth = Node.Box(0, 0, "Hearth");
        _ = new Group(hearth);
        var blaze = hearth.Box(0, 0, "Blaze");
        blaze.Position = new(FireOffset, 88);
        fire = blaze.Picture("forge-fire", 480, 280).Node;
        fire.Pivot = new(0.5f, 0.3f);
        hearth.Picture("forge-vessel", 340, 300).Node.Position = new(FireOffset, 0);
        foreach (var x in (float[])[-71, 71])
            hearth.Picture("mask-white", 4, 190).At(FireOffset + x, MixingClips.HangingY + 230).SetColor(Colours.Gold);

        var heart = Node.Box(CardWidth, CardHeight, "Heart");
        heart.Position = new(FireOffset, MixingClips.HangingY);
        glow = heart.Picture("glow-lamp", 460, 520);
        (glow.Node.Name, glow.Blend) = ("Glow", Blend.Additive);
        glow.SetAlpha(0.25f);
        treasure = heart.Box(CardWidth, CardHeight, "Treasure");
        Card = new(treasure, CardWidth);
        AddCover("Shade", "mask-black");
        light = AddCover("Light", "mask-white");
        (light.Blend, light.Tint) = (Blend.Additive, LightColour with { A = 0 });
        Result = new(heart, descriptionParent);
        Orbs = new(Node, heart) { OnOrbArrived = Swell };
        animator = new(Node, MixingClips.Machine);

        Image AddCover(string name, string picture)
        {
            var cover = treasure.Picture(picture, CardWidth - 10, CardHeight - 14);
            cover.Node.Name = name;
            cover.SetAlpha(0);
            return cover;
        }
    }

    /// <summary>The treasure before the mix.</summary>
    public CardInformation Card { get; }

    /// <summary>The card shown at the end: the same treasure, or its next level.</summary>
    public PartsMixCard Result { get; }

    public CardGousei_SpawnOrb Orbs { get; }

    public bool HasReachedResult => animator.GetState().Name == result;

    /// <summary>Moves the hearth to the middle of the screen. <see cref="Start"/> begins the animation.</summary>
    public void Center() => Node.MoveX(-FireOffset, CenterTime, Ease.InOutSine);

    /// <param name="count">Copies spent.</param>
    public void Start(bool success, int nextLevel, int count)
    {
        result = success ? MixingClips.Result_Success : MixingClips.Result_Fail;
        animator.Set("Success", success);
        animator.Set("CardLevel", nextLevel);
        animator.Set("SpawnOrbCount", Math.Min(count, CardGousei_SpawnOrb.MaxOrbs));
        animator.Trigger("SceneStart");
    }

    /// <summary>Jumps to the same result.</summary>
    public void Skip() => animator.Play(result);

    public void Tremble() => Shake(9, 0.9f, rate: 24);

    /// <summary>Sparks fly and the card shakes as the seal hits it. The clip moves the seal.</summary>
    public void Stamp()
    {
        Burst.PlayAndDestroy(new Node("Sparkles", Node) { Position = new(FireOffset, MixingClips.FinalY), Index = 1 }, 2,
            Sparkles.Played(animator.GetNumber("CardLevel") + 1));
        _ = Result.Node.Shake(7, 0.25f);
    }

    public void Smoke()
    {
        const int puffs = 9;
        const float seconds = 2.6f;
        for (var i = 0; i < puffs; i++)
        {
            var (side, puff) = (2 * i / (puffs - 1f) - 1, Node.Picture("forge-smoke", 230, 230));
            (puff.Node.Index, puff.Node.Position) = (1, new(FireOffset + 130 * side, 150 + 60 * (i % 3)));
            _ = puff.Node.Move(new(FireOffset + 240 * side, 400 + 50 * (i % 2)), seconds, Ease.OutSine);
            _ = puff.Node.ScaleTo(1.9f, seconds, Ease.OutSine);
            _ = puff.Fade(0, seconds, Ease.InSine);
        }
    }

    /// <summary>Keeps the fire flickering.</summary>
    protected override void OnStart() => Run(async () =>
    {
        while (true)
        {
            await fire.ScaleY(1.08f, 0.33f, Ease.InOutSine);
            await fire.ScaleY(0.95f, 0.41f, Ease.InOutSine);
        }
    });

    /// <param name="fraction">The fraction of lights that have arrived.</param>
    void Swell(float fraction)
    {
        light.SetAlpha(MixingClips.GatheredLightOpacity * fraction);
        glow.SetAlpha(0.25f + 0.55f * fraction);
        glow.Node.Scale = new(1 + 0.4f * fraction);
        Shake(6, 0.2f, rate: 10);
        Burst.PlayAndDestroy(new Node("Sparkles", treasure), 1, Sparkles.Point(isGained: true));
    }

    /// <summary>Ends the last shake first, since each one returns the treasure to where the shake began.</summary>
    void Shake(float strength, float seconds, float rate)
    {
        shaking?.Finish();
        shaking = treasure.Shake(strength, seconds, rate);
    }
}
