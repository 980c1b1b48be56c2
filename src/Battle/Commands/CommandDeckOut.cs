namespace Morvesk;

/// <summary>A side has no card left to draw.</summary>
sealed class CommandDeckOut(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        GameLock.SetMask();
        PPBonus.ReleaseView();
        ClosedPanelView.ResetView();
        BattleField.ClearRangeMark();
        UnitStatus.Reset();
        FormationWindow.ViewFormationWindow(false);
        DraggingUnit.ReleaseTapCard();
        DraggingUnit.ActiveCursor = false;
        CanvasUI.TurnEndRotation(false);
        AbilityStatus.AbilityBGFade();
        SoundManager.PlaySE(SE.DeckIsEmpty);
        _ = Run(async () =>
        {
            await RealSeconds(1);
            SoundManager.PlaySE(SE.FormationReady);
        });
        await CanvasCardUI.DeathCard(actor);
        var banner = Run(() => BattleAEManager.PlayAE("90550_deckout"));
        GameUI.MaskReset();
        await banner;
        await Seconds(0.5f);
    }
}
