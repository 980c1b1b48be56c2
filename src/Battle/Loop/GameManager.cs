using QaGameLib.BattleCore;
using R3;
using staticdata;

namespace Morvesk;

/// <summary>
/// The battle as this device knows it: the cards of both sides with their looks, the engine behind them, and how it ends.
/// </summary>
public sealed partial class GameManager : BattleComponent
{
    /// <summary>The value of <see cref="winType"/> while the battle runs.</summary>
    const int Undecided = 20000;

    readonly CompositeDisposable disposable = [];
    readonly Sides<PlayerParams> sides;
    bool activeFormation, isEndOpeningOpponent, hasEnded, hasShieldBroken, isDisqualified;
    UnitParams? finishUnit;

    public GameManager(Node node, QaGameManager game) : base(node)
    {
        this.game = game;
        BattleData = new(game.data.myActor, game.data.board.boardSize.y);
        BattleData.SetQaBattleData(game.data.turnPlayer, game.data.currentPlayer.turn);
        sides = new(new(game.data.players[Actor.PLAYER]), new(game.data.players[Actor.ENEMY]));
        RegisterForDispose(disposable);
    }

    public QaGameManager game { get; }

    public new BattleData BattleData { get; }

    /// <summary>The script of a tutorial battle.</summary>
    public ITutorialOperation? Tutorial { get; set; }

    /// <summary>The unit or card that the player has selected.</summary>
    public UnitParams? selectedunitparam { get; private set; }

    /// <summary>Whether the local player has won.</summary>
    public bool battleResult { get; private set; }

    /// <summary>A <see cref="ResultCode"/> once the battle has ended.</summary>
    public int winType { get; private set; } = Undecided;

    /// <summary>Every player owns this card back, so it reveals nothing.</summary>
    public ItemSleeve? DefaultSleeve => Array.Find(SD.sd_ItemSleeve, static sleeve => sleeve.ID == 1);

    /// <summary>Whether this player has seen the opening show, and the room has confirmed it.</summary>
    public bool IsEndOpeningMine { get; private set; }

    IEnumerable<PlayerParams> BothSides => [GetMyParams(), GetEnemyParams()];

    public PlayerParams PlayerParams(Actor side) => sides[side];

    public PlayerParams GetMyParams() => sides[BattleData.myActor];

    public PlayerParams GetEnemyParams() => sides[BattleData.enemyActor];

    /// <summary>Creates a card and a figure for everything in the battle.</summary>
    public async Task InitializeAsync()
    {
        await All([UnitDataLoder.LoadSleeve(GetMyParams().Player, GetEnemyParams().Player), .. game.data.allCards.Select(UnitDataLoder.LoadUnitGraphic)]);
        foreach (var side in sides)
        {
            foreach (var card in side.Player.cardList)
                await Create(card, side);
        }
        foreach (var model in sides.SelectMany(side => side.unitparams).Select(unit => unit.model).OfType<Model>().Distinct())
            await EffectsManager.LoadEffect(model);
        if (game.IsTutorial && BattleSettings.tutorial_type > 0)
            Tutorial = new TutorialOperation(Node, BattleSettings.tutorial_type);
        UpdateDeck();
    }

    /// <summary>Creates a card that was added during play.</summary>
    public async Task LoadToken(Actor side, QaUnitParam card, bool viewModel)
    {
        await UnitDataLoder.LoadUnitGraphic(card);
        if (await Create(game.data.FindCard(card.uid)!, sides[side]) is not { } unit)
            return;
        unit.UpdateParam(card);
        unit.SetUnitStatus(UNIT_STATUS.NONE);
        unit.ViewModel(viewModel);
    }

    /// <summary>Places the units that start on the board.</summary>
    public void InitializeBoss()
    {
        foreach (var unit in BothSides.SelectMany(side => side.unitparams).Where(unit => unit.GetUnitStatus() == UNIT_STATUS.FIELD))
        {
            unit.ViewModel(true);
            unit.ViewCard(false);
            unit.SetUnitStatus(UNIT_STATUS.FIELD);
            UnitSpawnController.SetUnitPosition(unit, unit.GetCurrentPosition());
            UnitSpawnController.SetUnitFoward(unit, unit.Owner);
            CanvasCardUI.SetField(unit, unit.Owner);
        }
    }

    public void SetEnd(bool win) => (battleResult, hasEnded) = (win, true);

    public void SetWinType(int type) => winType = type;

    /// <summary>Whether the end has been shown. The engine may have known it for some time.</summary>
    public bool CheckFinishGame() => hasEnded;

    /// <summary>Ends the subscription with the battle, not only with its screen.</summary>
    public void AddSubscription(IDisposable subscription) => disposable.Add(subscription);

    public void RxDispose() => disposable.Clear();

    /// <summary>A player has seen the opening show.</summary>
    public void EndOpening(string uid)
    {
        if (uid == GetMyParams().Player.uid)
            IsEndOpeningMine = true;
        else
            isEndOpeningOpponent = true;
    }

    /// <summary>Whether the opening hands may be dealt: against the computer always.</summary>
    public bool CheckMariganEnabled() =>
        IsEndOpeningMine && isEndOpeningOpponent
        || BattleSettings.battle_type is BattleKind.STORY or BattleKind.FREE
        || BattleSettings.vsmode == BattleSettings.VS_MODE.NPC
        || IsTutorial();

    public bool IsMariganSkip() => game.IsMariganSkip;

    /// <summary>Whether a script is in control.</summary>
    public bool IsTutorial() => Tutorial is { FreeFlg: false } && game.IsTutorial && BattleSettings.tutorial_type > 0;

    /// <summary>Whether the player may do something now: a script allows only what it asks for.</summary>
    public bool Allows(Func<ITutorialOperation, bool> check) => !IsTutorial() || check(Tutorial!);

    /// <summary>Whether a part of the screen is available: a lesson introduces them one by one.</summary>
    public bool IsAvailable(BattleExtras part) => Tutorial?.IsAvailable(part) != false;

    public bool TutorialFree() => Tutorial?.FreeFlg == true;

    public void TutorialFreeEnd() => Tutorial?.ResetFreeFlg();

    public UnitParams GetLeader(Actor side) => sides[side].GetLeader()!;

    public UnitParams GetMyLeader() => GetLeader(BattleData.myActor);

    public string GetLeaderName(Actor side)
    {
        var card = GetLeader(side).GetCardData();
        return Array.Find(SD.sd_Leader, row => row.card_id == card.ID)?.name ?? card.name;
    }

    public int GetDeckNum(Actor side) => CountCards(UNIT_STATUS.DECK, side);

    public int GetHandNum(Actor side) => CountCards(UNIT_STATUS.HAND, side);

    public int GetTrashNum(Actor side) => CountCards(UNIT_STATUS.DESTROY, side);

    public UnitParams? GetAllUnitParamID(QaUnitParam? card) => card is null ? null : GetAllUnitParamID(card.uid);

    public UnitParams? GetAllUnitParamID(int uid) => GetMyParams().GetUnitParam(uid) ?? GetEnemyParams().GetUnitParam(uid);

    /// <summary>The living unit that can be viewed or ordered on the cell. It may still be on its way there.</summary>
    public UnitParams? GetAllUnitsPos(Position cell) => BothSides.SelectMany(side => side.unitparams).FirstOrDefault(unit => IsOn(unit, cell));

    /// <summary>The same, but only for units that the side commands now.</summary>
    public UnitParams? GetUnitFromPosition(Position cell, Actor side) =>
        BothSides.SelectMany(player => player.unitparams).FirstOrDefault(unit => unit.qaUnit.owner == side && IsOn(unit, cell));

    /// <summary>All units on the board, of both sides.</summary>
    public IEnumerable<UnitParams> GetUnitsOnField() =>
        BothSides.SelectMany(side => side.unitparams).Where(unit => unit.GetUnitStatus() == UNIT_STATUS.FIELD);

    public staticdata.Stage GetStage() => game.data.stage.sdata;

    public Weather? GetWeather() => Array.Find(SD.sd_Weather, row => row.ID == GetStage().weather);

    public bool CheckSpell(Card card) => SoldierKind.IsTreasure(card.attribute);

    /// <summary>Whether the local player can do nothing more than end the turn.</summary>
    public bool CheckTurnAction() =>
        GetCards(BattleData.myActor).All(unit => unit.qaUnit.status switch
        {
            UNIT_STATUS.FIELD => unit.qaUnit.actCnt == 0 && !unit.CanAttack(),
            UNIT_STATUS.HAND => !unit.CheckUseCard(),
            _ => true,
        })
        && !GetMyParams().Player.ActiveFormations().Any();

    /// <summary>Lights the button while a formation is ready, and plays a sound when it lights up.</summary>
    public void CheckFormation()
    {
        var isReady = GetMyParams().Player.ActiveFormations().Any();
        if (isReady && activeFormation)
            return;
        if (isReady)
            SoundManager.PlaySE(SE.FormationReady);
        FormationWindow.ActiveFormationButton(isReady);
        activeFormation = isReady;
    }

    /// <summary>Remembers the unit that defeated a leader.</summary>
    public void SetFinishUnit(UnitParams? unit) => finishUnit = unit;

    public UnitParams? LeaderKiller => finishUnit;

    /// <summary>Picks the last speaker: for the winner the unit that decided the battle, if still alive; for the loser anybody.</summary>
    public UnitParams GetFinishUnit(bool win)
    {
        var leader = GetMyLeader();
        if (win)
            return finishUnit is { qaUnit.isdead: false } ? finishUnit : leader;
        var speakers = GetMyParams().unitparams
            .Where(unit => unit.GetUnitStatus() is UNIT_STATUS.FIELD or UNIT_STATUS.HAND && !unit.IsSpell && unit.GetCardData().same_unit != 0)
            .Append(leader).Distinct().ToArray();
        return speakers[Stage.Random.Next(speakers.Length)];
    }

    /// <summary>True only at the first call.</summary>
    public bool TryMarkShieldBroken() => !hasShieldBroken && (hasShieldBroken = true);

    /// <summary>Loses the battle because the server has rejected this device's reports.</summary>
    public void DisqualifyPlayer()
    {
        if (isDisqualified || CheckFinishGame())
            return;
        isDisqualified = true;
        BattleOperationCore.OperationCore(new OpRetire(BattleData.myActor, 1));
    }

    /// <summary>Piles up both decks as they are now.</summary>
    public void UpdateDeck()
    {
        foreach (var side in BothSides)
            CanvasCardUI.UpdateDeck(side.Player.actor, [.. GetCards(side.Player.actor).Where(unit => unit.GetUnitStatus() == UNIT_STATUS.DECK)]);
        CanvasCardUI.DeckDrawScale(true);
        CanvasCardUI.DeckDrawScale(false);
    }

    /// <summary>Checks again which cards a side can play.</summary>
    public void UpdateCost(Actor side) => ForEachCard(side, unit => unit.UpdateCost());

    public void ResetCursor(Actor side) => ForEachCard(side, unit => unit.ViewCursor(false));

    /// <summary>Shows all units as ready between two turns.</summary>
    public void TurnEndChangeColor()
    {
        foreach (var unit in BothSides.SelectMany(side => side.unitparams))
            unit.ModelChangeColor(DefineColor.UNIT_POSS_ACTION);
    }

    public void SetSelectedUnit(UnitParams? unit, bool active)
    {
        selectedunitparam = active ? unit : null;
        if (unit is not null)
            return;
        BattleField.ClearField(TileLayerLevel.SelectUnit);
        BattleField.ClearRangeMark();
    }

    async Task<UnitParams?> Create(QaUnitParam card, PlayerParams side)
    {
        var unit = new UnitParams(card, Array.Find(SD.sd_Model, row => row.ID == card.sdata.bushou_id), BattleData);
        if (await UnitSpawnController.CreateUnitAsync(unit) is not { } view)
            return null;
        unit.View = view;
        unit.SetCardBackFace(true);
        side.unitparams.Add(unit);
        return unit;
    }

    void ForEachCard(Actor side, Action<UnitParams> action)
    {
        foreach (var unit in GetCards(side))
            action(unit);
    }

    /// <summary>All cards that a side commands now: some change sides during the battle.</summary>
    IEnumerable<UnitParams> GetCards(Actor side) => BothSides.SelectMany(player => player.unitparams).Where(unit => unit.Owner == side);

    /// <summary>Counts all cards that a side commands, wherever they are.</summary>
    public int GetTotalCardNum(Actor side) => GetCards(side).Count();

    int CountCards(UNIT_STATUS zone, Actor side) => GetCards(side).Count(unit => unit.GetUnitStatus() == zone);

    static bool IsOn(UnitParams unit, Position cell) => unit.qaUnit.pos == cell && unit.qaUnit.IsAliveOnBoard;
}
