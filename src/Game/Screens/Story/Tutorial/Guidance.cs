using static Morvesk.TutorialStep;

namespace Morvesk;

/// <summary>A step of the tutorial on one screen.</summary>
/// <param name="Step">Its <see cref="TutorialStep"/>.</param>
/// <param name="Substep">The player's progress within that step.</param>
/// <param name="Screen">Where it appears.</param>
sealed record Guidance(int Step, int Substep, string Screen)
{
    /// <summary>The scene to play first; empty for none.</summary>
    public string Adventure { get; init; } = "";

    /// <summary>The text above the button, a <see cref="staticdata.DialogTips"/>; 0 for none.</summary>
    public int Caption { get; init; }

    /// <summary>The button to tap. Without one, the step ends here.</summary>
    public string Button { get; init; } = "";

    /// <summary>The substep after tapping it.</summary>
    public int Next { get; init; }

    /// <summary>Whether all other taps are blocked.</summary>
    public bool UseMask { get; init; } = true;

    /// <summary>Whether the hand points from below, to keep the text above readable.</summary>
    public bool IsHandBelow { get; init; }

    /// <summary>All steps from the first packs to the stories.</summary>
    public static readonly Guidance[] AllSteps =
    [
        new(GACHA, 0, SceneName.SceneHomeMyPage) { Button = "Button_Gacha", Next = 1 },
        new(GACHA, 1, SceneName.SceneShopGacha) { Adventure = "tutorial3", Caption = TipsPage.TenPacks, Button = "Button_10", Next = 2 },
        new(GACHA, 2, SceneName.SceneGachaSelectCost) { Caption = TipsPage.HowToPay, Button = "Button_Cost_0", Next = 3, IsHandBelow = true },
        new(GACHA, 3, SceneName.SceneShopConfirm) { Button = "Button_Yes", Next = 0, IsHandBelow = true },
        new(GACHA_FINISH, 0, SceneName.SceneHomeShopPackResult) { Button = "Button_Back", Next = 1, UseMask = false },
        new(GACHA_FINISH, 1, SceneName.SceneShopGacha) { Adventure = "tutorial4", Button = "Button_Solo", Next = 2 },
        new(GACHA_FINISH, 2, SceneName.SceneHome) { Adventure = "tutorial5", Button = "Button_Story", Next = 3 },
        new(GACHA_FINISH, 3, SceneName.SceneSelectLeader),
    ];
}
