using QaGameLib.BattleCore;

namespace Morvesk;

sealed class GameUI : BattlePart, IGameUI
{
    public GameUI(Node node) : base(node)
    {
        Stage.Put<IGameUI>(this);
        Stage.Put(this);
    }

    public bool IsMenuEnable { get; set; }

    public Task ViewUI(bool isview, VIEW_UI part) => Task.CompletedTask;

    public void SetSenkou(Actor side)
    {
    }

    public void ReleaseSenkou()
    {
    }

    public void SubText(bool on)
    {
    }

    public void MaskReset()
    {
    }

    public void ViewUnitStatus(bool on)
    {
    }

    public void HideCards()
    {
    }

    public void FadeUnitPanel(bool show)
    {
    }
}
