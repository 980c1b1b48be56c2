namespace Morvesk;

/// <summary>
/// The calls available to formation clips. They address single parts by number, three groups, and the title;
/// each part decides what to do.
/// </summary>
sealed class Formation_Cutscene_Animation(Node node) : Component(node)
{
    Animator?[] animator = [], animatorGroup_1 = [], animatorGroup_2 = [], animatorGroup_3 = [];
    bool initialize;

    public Node[] Obj { get; init; } = [];

    /// <summary>The part that is animated at <see cref="AnimationSpeed"/>; −1 for none.</summary>
    public int Obj_Num { get; init; } = -1;
    public float AnimationSpeed { get; init; }

    public Node[] ObjGroup1 { get; init; } = [];
    public Node[] ObjGroup2 { get; init; } = [];
    public Node[] ObjGroup3 { get; init; } = [];

    /// <summary>Parts that keep facing the part with the same index in <see cref="LookAtTo"/>.</summary>
    public Node[] LookAtFrom { get; init; } = [];
    public Node[] LookAtTo { get; init; } = [];

    public Node? Title { get; init; }

    public void Animator_Trigger_Animation(int i) => animator[i]?.Trigger("Trigger_Animation");
    public void Animator_Bool_Animation_True(int i) => animator[i]?.Set("Bool_Animation", true);
    public void Animator_Bool_Animation_false(int i) => animator[i]?.Set("Bool_Animation", false);
    public void Animator_Bool_Animation_2_True(int i) => animator[i]?.Set("Bool_Animation_2", true);
    public void Animator_Bool_Animation_2_false(int i) => animator[i]?.Set("Bool_Animation_2", false);
    public void Animator_Bool_Animation_3_true(int i) => animator[i]?.Set("Bool_Animation_3", true);
    public void Animator_Bool_Animation_3_false(int i) => animator[i]?.Set("Bool_Animation_3", false);
    public void Animator_Bool_Animation_4_true(int i) => animator[i]?.Set("Bool_Animation_4", true);
    public void Animator_Bool_Animation_4_false(int i) => animator[i]?.Set("Bool_Animation_4", false);
    public void Animator_Bool_Animation_5_true(int i) => animator[i]?.Set("Bool_Animation_5", true);
    public void Animator_Bool_Animation_5_false(int i) => animator[i]?.Set("Bool_Animation_5", false);
    public void EnabledAnimator(int i) => animator[i]?.Enabled = true;
    public void DisabledAnimator(int i) => animator[i]?.Enabled = false;

    public void ObjGroup1_Animator_Bool_Animation_true() => Set(animatorGroup_1, "Bool_Animation", true);
    public void ObjGroup1_Animator_Bool_Animation_false() => Set(animatorGroup_1, "Bool_Animation", false);
    public void ObjGroup1_Animator_Bool_Animation_2_true() => Set(animatorGroup_1, "Bool_Animation_2", true);
    public void ObjGroup1_Animator_Bool_Animation_2_false() => Set(animatorGroup_1, "Bool_Animation_2", false);
    public void ObjGroup1_Animator_Bool_Animation_speed(int speed) => SetSpeed(animatorGroup_1, speed);
    public void ObjGroup2_Animator_Bool_Animation_true() => Set(animatorGroup_2, "Bool_Animation", true);
    public void ObjGroup2_Animator_Bool_Animation_false() => Set(animatorGroup_2, "Bool_Animation", false);
    public void ObjGroup2_Animator_Bool_Animation_2_true() => Set(animatorGroup_2, "Bool_Animation_2", true);
    public void ObjGroup2_Animator_Bool_Animation_2_false() => Set(animatorGroup_2, "Bool_Animation_2", false);
    public void ObjGroup2_Animator_Bool_Animation_speed(int speed) => SetSpeed(animatorGroup_2, speed);
    public void ObjGroup3_Animator_Bool_Animation_true() => Set(animatorGroup_3, "Bool_Animation", true);
    public void ObjGroup3_Animator_Bool_Animation_false() => Set(animatorGroup_3, "Bool_Animation", false);
    public void ObjGroup3_Animator_Bool_Animation_2_true() => Set(animatorGroup_3, "Bool_Animation_2", true);
    public void ObjGroup3_Animator_Bool_Animation_2_false() => Set(animatorGroup_3, "Bool_Animation_2", false);
    public void ObjGroup3_Animator_Bool_Animation_speed(int speed) => SetSpeed(animatorGroup_3, speed);

    public void PlayParticle(int i) => Play(Obj[i]);
    public void StopParticle(int i) => Obj[i].Alive()?.Get<Particles>()?.Clear();
    public void PauseParticle(int i) => Pause(Obj[i]);
    public void ObjGroup1_PlayParticle() => Array.ForEach(ObjGroup1, Play);
    public void ObjGroup2_PlayParticle() => Array.ForEach(ObjGroup2, Play);
    public void ObjGroup3_PlayParticle() => Array.ForEach(ObjGroup3, Play);
    public void ObjGroup1_PauseParticle() => Array.ForEach(ObjGroup1, Pause);
    public void ObjGroup2_PauseParticle() => Array.ForEach(ObjGroup2, Pause);
    public void ObjGroup3_PauseParticle() => Array.ForEach(ObjGroup3, Pause);

    public void SetActive_true(int i) => Obj[i].Alive()?.Show();
    public void SetActive_false(int i) => Obj[i].Alive()?.Hide();

    /// <summary>Passes the number of members to the title, and shows it.</summary>
    public void CharAnimation(int _)
    {
        if (Title?.Get<Animator>() is not { } title)
            return;
        title.Set("CharCount", Node.Get<Animator>()!.GetNumber("CharCount"));
        title.Trigger("Trigger_Animation");
    }

    /// <summary>Finds the parts only once, so later shows keep the speed set by the first.</summary>
    protected override void OnEnable()
    {
        if (initialize)
            return;
        initialize = true;
        animator = Array.ConvertAll(Obj, FindAnimator);
        (animatorGroup_1, animatorGroup_2, animatorGroup_3) =
            (Array.ConvertAll(ObjGroup1, FindAnimator), Array.ConvertAll(ObjGroup2, FindAnimator), Array.ConvertAll(ObjGroup3, FindAnimator));
        if (Obj_Num >= 0)
            animator[Obj_Num]?.Speed = AnimationSpeed;
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < LookAtFrom.Length; i++)
        {
            var direction = LookAtTo[i].WorldPosition - LookAtFrom[i].WorldPosition;
            LookAtFrom[i].Angle = float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));
        }
    }

    static Animator? FindAnimator(Node part) => part.Get<Animator>();

    static void Set(Animator?[] group, string name, bool isOn) => Array.ForEach(group, animator => animator?.Set(name, isOn));

    static void SetSpeed(Animator?[] group, int speed) => Array.ForEach(group, animator => animator?.Speed = speed);

    static void Play(Node part)
    {
        if (part.Alive()?.Get<Particles>() is not { } effect)
            return;
        effect.IsPaused = false;
        effect.Emit();
    }

    static void Pause(Node part) => part.Alive()?.Get<Particles>()?.IsPaused = true;
}
