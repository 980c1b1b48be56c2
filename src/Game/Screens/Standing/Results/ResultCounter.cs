namespace Morvesk;

/// <summary>Animates points from their old value to the new one. A tap skips to the end.</summary>
abstract class ResultCounter(Node row) : GameComponent(row)
{
    const float COUNT_TIME = 2;

    Tween? running;

    /// <summary>Ends the animation, and with it the wait for it.</summary>
    public void Skip() => running?.Finish();

    protected async Task Count(int from, int to, Action<int> show)
    {
        if (from == to)
            return;
        SoundManager.PlaySE(SE.CountUp);
        running = this.Tween(from, to, COUNT_TIME, value => show((int)value), Ease.OutQuad);
        await running;
        SoundManager.StopSE();
    }

    /// <summary>Counts, then hides the amount: its zero would look like no gain.</summary>
    protected async Task Count(int from, int to, Action<int> show, Text amount)
    {
        await Count(from, to, show);
        if (from != to)
            _ = amount.Fade(0, 0.25f);
    }

    /// <summary>Keeps the text's colour for a loss, and uses white for a gain.</summary>
    protected void ShowChange(Text text, int change)
    {
        text.Value = change < 0 ? $"{change}" : GetGameText("RESULT_POINT_ADD", change);
        if (change >= 0)
            text.Tint = Color.White;
    }
}

/// <summary>Battle points, which never fall.</summary>
sealed class ResultBattlePoint(Node row, Text nowBattlePointText, Text addbattlePointText) : ResultCounter(row)
{
    int nowBP, maxBP;

    public void Initialize(int before, int after)
    {
        (nowBP, maxBP) = (before, Math.Max(before, after));
        PointAdd(nowBP);
    }

    public Task Run() => Count(nowBP, maxBP, PointAdd, addbattlePointText);

    void PointAdd(int value)
    {
        nowBattlePointText.Value = GetGameText("RESULT_NOWPOINT", value.FormatAmount());
        addbattlePointText.Value = GetGameText("RESULT_POINT_ADD", maxBP - value);
    }
}

/// <summary>Masters earn these instead of rank points.</summary>
sealed class ResultMasterPoint(Node row, Text nowMasterPointText, Text addMasterPointText) : ResultCounter(row)
{
    static readonly Color GainColour = new(1, 0.97f, 0.51f);

    int nowBP, maxBP;

    public void Initialize(int before, int after)
    {
        (nowBP, maxBP) = (before, after);
        PointAdd(nowBP);
        if (after >= before)
            addMasterPointText.Tint = GainColour;
    }

    public Task Run() => Count(nowBP, maxBP, PointAdd, addMasterPointText);

    void PointAdd(int value)
    {
        nowMasterPointText.Value = GetGameText("RESULT_NOWPOINT", value.FormatAmount());
        addMasterPointText.Value = maxBP < value ? $"{maxBP - value}" : GetGameText("RESULT_POINT_ADD", maxBP - value);
    }
}
