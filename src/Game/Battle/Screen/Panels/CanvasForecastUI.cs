using QaGameLib.BattleCore;

namespace Morvesk;

sealed class CanvasForecastUI : BattlePart, ICanvasForecastUI
{
    public CanvasForecastUI(Node node) : base(node)
    {
        Stage.Put<ICanvasForecastUI>(this);
        Stage.Put(this);
    }

    public void SetActive(bool on)
    {
    }

    public void SetUnitparams(UnitParams acting, UnitParams target, QaPredictionData forecast)
    {
    }
}
