namespace Morvesk;

/// <summary>The player's copper and jade, and a button for buying more.</summary>
public sealed partial class PartsProfile : SlidingBar
{
    /// <summary>Call it after anything that changes the amounts.</summary>
    public void UpdateMoney()
    {
        if (DATA.pc is { } pc)
            copperText.Value = pc.cp.FormatAmount();
        if (DATA.details is { } details)
            jadeText.Value = details.hasCoins.FormatAmount();
    }

    protected override Task BeforeInitializeScreen()
    {
        UpdateMoney();
        return Task.CompletedTask;
    }

    void Purchase()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.ScenePurchase);
    }
}
