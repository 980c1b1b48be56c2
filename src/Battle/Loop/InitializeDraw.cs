using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// The opening hands: deals them, lets the player mark cards for exchange, and hands the cards over to the battle. It makes no
/// decisions about cards; the commands of the opening drive it, record by record.
/// </summary>
public sealed class InitializeDraw(Node node) : BattleComponent(node)
{
    readonly Dictionary<UnitParams, int> slots = [];
    readonly List<UnitParams> enemyChangeUnit = [], enemyDrawUnit = [];
    bool[] mariganPoint = []; // which places hold a card of the player
    UnitParams?[] changeUnit = []; // marked for exchange
    bool isStart, isAccept, isFinish, isPushInitializeButton, isPlayerFinish, enemyAccept, isClosed;

    bool IsTimed => BattleSettings.battle_type is not (BattleKind.STORY or BattleKind.FREE) && !GameManager.IsTutorial();

    /// <summary>Whether the player's exchange is done.</summary>
    public bool PlayerAccept() => isAccept;

    /// <summary>Whether both have just accepted. Lessons deal once more after that.</summary>
    public bool CheckAccept() => isAccept && enemyAccept && !isClosed;

    /// <summary>Whether the battle has begun.</summary>
    public bool CheckFinish() => isFinish;

    public void Finish() => isFinish = true;

    /// <summary>Whether cards can still be marked.</summary>
    public bool CanMarkCards => isStart && !isPushInitializeButton && !GameManager.IsMariganSkip();

    /// <summary>
    /// Whether the player can accept yet. The computer chooses first, and the server allows no other order: both shuffle with the same random
    /// numbers, so the player could otherwise choose between two orders of the deck.
    /// </summary>
    public bool CanAccept => CanMarkCards && (enemyAccept || BattleSettings.vsmode != BattleSettings.VS_MODE.NPC);

    /// <summary>Prepares a deal. The first one opens the screen.</summary>
    public async Task draw1st(int length, Actor side)
    {
        if (isStart)
        {
            if (GameManager.IsMariganSkip() && !isAccept)
            {
                SoundManager.PlaySE(SE.SpecialAccept);
                DoAccept();
                SendChoice();
                enemyAccept |= BattleSettings.vsmode == BattleSettings.VS_MODE.NPC;
            }
            if (side == BattleData.myActor && isPushInitializeButton)
                DoAccept();
            return;
        }
        isStart = true;
        mariganPoint = new bool[length];
        changeUnit = new UnitParams?[length];
        InitializeDrawView.SetStatus(GetGameText("MARIGAN_SELECTING"));
        await NextFrame;
        SoundManager.PlaySE(SE.OpenPanel);
        InitializeDrawView.Open(length, canExchange: GameManager.IsAvailable(BattleExtras.CardExchange), isTimed: BattleSettings.battle_type
            is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI or BattleKind.ROOM_MATCHI);
        await Seconds(1);
        if (IsTimed)
            GameManager.TurnStart(BattleData.myActor);
    }

    /// <summary>Lays out newly dealt cards. The player's fill the free places.</summary>
    public void MariganDraw(UnitParams[] units, Actor side)
    {
        if (side == BattleData.myActor)
        {
            foreach (var unit in units)
            {
                if (Array.IndexOf(mariganPoint, false) is var slot and >= 0)
                    Deal(unit, slot);
            }
        }
        else if (enemyAccept)
            enemyDrawUnit.AddRange(units);
        else
        {
            SoundManager.PlaySE(SE.CardMove);
            for (var i = 0; i < Math.Min(units.Length, mariganPoint.Length); i++)
                DealToEnemy(units[i], i);
        }
    }

    /// <summary>A side returns cards for exchange.</summary>
    public void MariganBack(UnitParams[] units, Actor side)
    {
        if (side != BattleData.myActor)
        {
            enemyChangeUnit.AddRange(units);
            InitializeDrawView.SetStatus(GetGameText("MARIGAN_SELECT"));
            enemyAccept = true;
            return;
        }
        foreach (var unit in units)
        {
            if (slots.Remove(unit, out var slot))
                mariganPoint[slot] = false;
            unit.SetCardChange(false);
            unit.SetUnitStatus(UNIT_STATUS.DECK);
            InitializeDrawView.ReturnToDeck(unit);
            _ = Run(() => CanvasCardUI.CheckCardBackFace(unit, true));
            _ = Run(() => CanvasCardUI.ReturnDeckUnit(unit, side, 0.5f));
        }
        InitializeDrawView.SetExplanation(GetGameText("MARIGAN_SELECT_WAIT"));
    }

    /// <summary>Marks a card for exchange, or unmarks it.</summary>
    public void OnPointerDown(UnitParams unit)
    {
        if (!CanMarkCards || !slots.TryGetValue(unit, out var slot))
            return;
        var isMarked = changeUnit[slot] is null;
        changeUnit[slot] = isMarked ? unit : null;
        unit.SetCardChange(isMarked);
    }

    /// <summary>Exchanges the marked cards, once the player has accepted or time is up.</summary>
    public void Accept()
    {
        if (!CanAccept || BattleOperationCore.WaitOperation)
            return;
        SoundManager.PlaySE(SE.Confirm);
        GameManager.SetSelectedUnit(null, false);
        UnitStatus.Reset();
        isPushInitializeButton = true;
        SendChoice();
    }

    public void SetMariganCount(int seconds) => InitializeDrawView.SetMariganCount(seconds);

    /// <summary>Moves the player's cards into the hand, once.</summary>
    public async Task UpdatePlayerCard()
    {
        if (isPlayerFinish)
            return;
        isPlayerFinish = true;
        await Seconds(1);
        InitializeDrawView.HidePanels();
        SoundManager.PlaySE(SE.SlideCard);
        foreach (var (unit, _) in slots.OrderBy(entry => entry.Value).ToArray())
        {
            await CanvasCardUI.Add1st(unit);
            unit.ViewParams(true);
        }
        await CanvasCardUI.UpdatePosition(BattleData.myActor);
    }

    /// <summary>Puts an opening hand without exchange into the player's hand.</summary>
    public async Task AddToHand(UnitParams[] units)
    {
        SoundManager.PlaySE(SE.SlideCard);
        foreach (var unit in units)
        {
            unit.SetUnitStatus(UNIT_STATUS.HAND);
            unit.SetCardBackFace(false);
            await CanvasCardUI.Add1st(unit);
            unit.ViewParams(true);
        }
        _ = Run(() => CanvasCardUI.UpdatePosition(BattleData.myActor));
    }

    /// <summary>Both have accepted: shows what the opponent has exchanged, then the battle's controls.</summary>
    public async Task UpdateCard(Actor side)
    {
        isClosed = true;
        foreach (var unit in enemyChangeUnit)
        {
            await CanvasCardUI.RemoveUnit_First(unit, BattleData.enemyActor);
            unit.SetUnitStatus(UNIT_STATUS.DECK);
            unit.ViewCard(false);
        }
        SoundManager.PlaySE(SE.SlideCard);
        for (var i = 0; i < Math.Min(enemyDrawUnit.Count, mariganPoint.Length); i++)
            DealToEnemy(enemyDrawUnit[i], i);
        InitializeDrawView.SetStatus(enemyDrawUnit.Count == 0 || GameManager.IsMariganSkip()
            ? GetGameText("MARIGAN_NOT_CHANGE") : GetGameText("MARIGAN_END", enemyDrawUnit.Count));
        await Seconds(1);
        await CanvasCardUI.UpdatePosition(BattleData.enemyActor);
        await Seconds(1);
        InitializeDrawView.Close();
        await ShowBattleControls(side);
        await Seconds(0.75f);
    }

    /// <param name="side">The side whose playable cards are marked.</param>
    public async Task ShowBattleControls(Actor side)
    {
        GameUI.ViewUnitStatus(true);
        await GameUI.ViewUI(true, VIEW_UI.UI);
        GameUI.IsMenuEnable = true;
        GameUI.ReleaseSenkou();
        GameManager.UpdateDeck();
        GameManager.UpdateCost(side);
        EmotionManager.EmotionActive(true);
        FormationWindow.UpdateFormationButton(true);
    }

    /// <summary>Ids of the marked cards; 0 for those that stay.</summary>
    public int[] GetChangeUnitUID() => [.. changeUnit.Select(unit => unit?.GetUID() ?? 0)];

    void SendChoice()
    {
        GameManager.TurnStop();
        InitializeDrawView.EndMariganCount();
        BattleOperationCore.OperationCore(new OpMarigan(GetChangeUnitUID(), GameManager.GetMyParams().Player.uid));
    }

    void DoAccept()
    {
        InitializeDrawView.HideAcceptButton();
        isAccept = true;
    }

    void Deal(UnitParams unit, int slot)
    {
        mariganPoint[slot] = true;
        slots[unit] = slot;
        unit.SetUnitStatus(UNIT_STATUS.HAND);
        SoundManager.PlaySE(SE.CardMove);
        _ = Run(async () =>
        {
            InitializeDrawView.DrawCard(unit, slot);
            await CanvasCardUI.CheckCardBackFace(unit, false);
            await Seconds(0.45f);
            GameLock.ReleaseMask();
        });
    }

    void DealToEnemy(UnitParams unit, int slot) => Run(async () =>
    {
        unit.SetUnitStatus(UNIT_STATUS.HAND);
        InitializeDrawView.DrawEnemyCard(unit, slot);
        GameManager.UpdateDeck();
        await Seconds(0.5f);
        await CanvasCardUI.AddEnemy1st(unit);
        await CanvasCardUI.UpdatePosition(BattleData.enemyActor);
    });
}
