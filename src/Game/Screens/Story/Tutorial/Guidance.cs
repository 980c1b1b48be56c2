using static Morvesk.TutorialStep;

namespace Morvesk;

/// <summary>How a newcomer is led on, on one screen.</summary>
/// <param name="Step">At which <see cref="TutorialStep"/>.</param>
/// <param name="Substep">How far he has come within it.</param>
/// <param name="Screen">Where it happens.</param>
sealed record Guidance(int Step, int Substep, string Screen)
{
    /// <summary>The scene that is played first; empty for none.</summary>
    public string Adventure { get; init; } = "";

    /// <summary>What is written above the button, as <see cref="staticdata.DialogTips"/>; 0 for nothing.</summary>
    public int Caption { get; init; }

    /// <summary>The button that leads on. Without one the step is over here.</summary>
    public string Button { get; init; } = "";

    /// <summary>The substep that his tap on it begins.</summary>
    public int Next { get; init; }

    /// <summary>Whether he can tap nothing else.</summary>
    public bool UseMask { get; init; } = true;

    /// <summary>Whether a hand from above would hide what he has to read.</summary>
    public bool IsFromBelow { get; init; }

    /// <summary>From the first packs to the stories.</summary>
    public static readonly Guidance[] Way =
    [
        new(GACHA, 0, SceneName.SceneHomeMyPage) { Button = "Button_Gacha", Next = 1 },
        new(GACHA, 1, SceneName.SceneShopGacha) { Adventure = "tutorial3", Caption = TipsPage.TenPacks, Button = "Button_10", Next = 2 },
        new(GACHA, 2, SceneName.SceneGachaSelectCost) { Caption = TipsPage.HowToPay, Button = "Button_Cost_0", Next = 3, IsFromBelow = true },
        new(GACHA, 3, SceneName.SceneShopConfirm) { Button = "Button_Yes", Next = 0, IsFromBelow = true },
        new(GACHA_FINISH, 0, SceneName.SceneHomeShopPackResult) { Button = "Button_Back", Next = 1, UseMask = false },
        new(GACHA_FINISH, 1, SceneName.SceneShopGacha) { Adventure = "tutorial4", Button = "Button_Solo", Next = 2 },
        new(GACHA_FINISH, 2, SceneName.SceneHome) { Adventure = "tutorial5", Button = "Button_Story", Next = 3 },
        new(GACHA_FINISH, 3, SceneName.SceneSelectLeader),
    ];
}
