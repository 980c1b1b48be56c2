namespace Morvesk;

/// <summary>The battery of the device. Hidden when it is full or there is none.</summary>
public sealed partial class PartsBattery : SlidingBar
{
    const int LowPercent = 20;
    const float PollInterval = 2;

    static readonly Color Warning = Color.Hex(0xFF7070);

    /// <param name="percentgauge">From 0 to 100.</param>
    public void SetBattery(int percentgauge)
    {
        gaugeText.Value = $"{percentgauge}<size=16>%</size>";
        gaugeImage.FillAmount = percentgauge / 100f;
        foreach (var part in (Visual[])[gaugeText, gaugeImage, frameImage, chargeImage])
            part.Tint = percentgauge <= LowPercent ? Warning : Color.White;
    }

    protected override Task BeforeInitializeScreen()
    {
        SetPositionBattle();
        SetBattery(100);
        Run(Watch);
        return Task.CompletedTask;
    }

    async Task Watch()
    {
        while (true)
        {
            var (percent, isCharging) = (Math.Clamp(Stage.Device.BatteryPercent, 0, 100), Stage.Device.IsCharging);
            SetBattery(percent);
            chargeImage.Node.Active = isCharging;
            indicator.Active = isCharging || percent < 100;
            await RealSeconds(PollInterval);
        }
    }
}
