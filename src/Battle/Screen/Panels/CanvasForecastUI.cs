using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Forecasts an attack, above the board, where it covers neither finger nor units: who strikes first, and with what. The
/// losses are shown over the units themselves.
/// </summary>
sealed class CanvasForecastUI : BattlePart, ICanvasForecastUI
{
    const float EntrySeconds = 0.12f;

    /// <summary>The lower end of the shade behind the forecast.</summary>
    const float ShadeEnd = 318;

    static readonly Color FIRST_ATTACK = new(0.4f, 0.63f, 0.92f), LAST_ATTACK = new(1, 0.23f, 0.23f);

    readonly Node forecastUI;
    readonly Group group;
    readonly ForecastPlaque player, enemy;
    readonly Text question;
    double hiddenSince;

    public CanvasForecastUI(Node node) : base(node)
    {
        Stage.Register<ICanvasForecastUI>(this);
        Stage.Register(this);
        forecastUI = new("Forecast", node) { Active = false };
        group = new(forecastUI);
        var (width, height) = (WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y / 2 - ShadeEnd);
        forecastUI.Picture("shadow-down", width, height).Node.Position = new(0, ShadeEnd + height / 2);
        player = new(forecastUI, isAttacker: true);
        enemy = new(forecastUI, isAttacker: false);
        var board = forecastUI.Box(336, 62, "Question");
        board.Position = new(0, 393);
        _ = new Group(board) { CatchesPointer = false }; // there may be units behind it
        question = board.Board().Label("", 27).FitWidth(288);
        question.Tint = Colours.Heading;
    }

    /// <summary>Whether the forecast is shown, which says how to strike: tap again, or let go.</summary>
    public bool IsVisible => forecastUI.Active;

    public void SetActive(bool on)
    {
        if (on == forecastUI.Active || GameManager.IsTutorial())
            return;
        forecastUI.Active = on;
        GameUI.SetHeaderVisible(!on);
        if (!on)
            hiddenSince = Stage.Clock.RealNow;
        else if (hiddenSince < Stage.Clock.RealNow)
            FadeIn(); // but not when the finger moves from one enemy to the next
    }

    /// <param name="acting">The unit that would strike.</param>
    public void SetUnitparams(UnitParams acting, UnitParams target, QaPredictionData forecast)
    {
        question.Value = GetGameText(DraggingUnit.TapCursorActive ? "FORCAST_TAP" : "FORCAST_DROP");
        player.Show(acting);
        enemy.Show(target);
        player.SetAttack(forecast.IsIndirectAttack);
        enemy.SetAttack(forecast.CanEnemyCounter ? forecast.IsIndirectAttack : null);
        if (!forecast.CanEnemyCounter || forecast.PlayerPriority == forecast.EnemyPriority)
        {
            player.SetOrder("", default);
            enemy.SetOrder("", default);
            return;
        }
        var (first, last) = forecast.PlayerPriority > forecast.EnemyPriority ? (player, enemy) : (enemy, player);
        first.SetOrder(GetGameText("FORCAST_FIRST"), FIRST_ATTACK);
        last.SetOrder(GetGameText("FORCAST_LAST"), LAST_ATTACK);
    }

    void FadeIn()
    {
        group.Opacity = 0;
        _ = group.Fade(1, EntrySeconds);
        player.SlideIn(EntrySeconds);
        enemy.SlideIn(EntrySeconds);
    }
}
