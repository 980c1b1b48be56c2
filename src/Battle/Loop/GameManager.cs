using QaGameLib.BattleCore;
using R3;
using staticdata;

namespace Morvesk;

/// <summary>
/// The battle as this device knows it: the cards of both sides with their looks, the engine behind them, and how it ends.
/// </summary>
public sealed partial class GameManager : BattleComponent
{
    /// <summary>What <see cref="winType"/> is while the battle runs.</summary>
    const int Undecided = 20000;

    readonly CompositeDisposable disposable = [];
    readonly Sides<PlayerParams> sides;
    bool activeFormation, isEndOpeningOpponent, hasEnded, hasShieldBroken, hasVerdict;
    UnitParams? finishUnit;

    public GameManager(Node node, QaGameManager game) : base(node)
    {
        this.game = game;
        BattleData = new(game.data.myActor, game.data.board.boardSize.y);
        BattleData.SetQaBattleData(game.data.turnPlayer, game.data.currentPlayer.turn);
        sides = new(new(game.data.players[Actor.PLAYER]), new(game.data.players[Actor.ENEMY]));
        Keep(disposable);
    }

    public QaGameManager game { get; }

    public new BattleData BattleData { get; }

    /// <summary>The script of a tutorial battle.</summary>
    public ITutorialOperation? Tutorial { get; set; }

    /// <summary>What the player has chosen, a unit or a card.</summary>
    public UnitParams? selectedunitparam { get; private set; }

    /// <summary>Whether the local player has won.</summary>
    public bool battleResult { get; private set; }

    /// <summary>A <see cref="ResultCode"/> once the battle has ended.</summary>
    public int winType { get; private set; } = Undecided;

    /// <summary>What everybody has, and what therefore tells nothing of who holds it.</summary>
    public ItemSleeve? DefaultSleeve => Array.Find(SD.sd_ItemSleeve, static sleeve => sleeve.ID == 1);

    /// <summary>Whether the own opening show is over, as both players have heard.</summary>
    public bool IsEndOpeningMine { get; private set; }

    IEnumerable<PlayerParams> OwnFirst => [GetMyParams(), GetEnemyParams()];

    public PlayerParams PlayerParams(Actor side) => sides[side];

    public PlayerParams GetMyParams() => sides[BattleData.myActor];

    public PlayerParams GetEnemyParams() => sides[BattleData.enemyActor];

    /// <summary>Makes a card and a figure for everything that is in the battle.</summary>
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

    /// <summary>Makes a card that has come during play.</summary>
    public async Task LoadToken(Actor side, QaUnitParam card, bool viewModel)
    {
        await UnitDataLoder.LoadUnitGraphic(card);
        if (await Create(game.data.FindCard(card.uid)!, sides[side]) is not { } unit)
            return;
        unit.UpdateParam(card);
        unit.SetUnitStatus(UNIT_STATUS.NONE);
        unit.ViewModel(viewModel);
    }

    /// <summary>Puts those onto the board who stand there from the start.</summary>
    public void InitializeBoss()
    {
        foreach (var unit in OwnFirst.SelectMany(side => side.unitparams).Where(unit => unit.GetUnitStatus() == UNIT_STATUS.FIELD))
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

    /// <summary>Whether the end has been shown. The engine may have known it for a while.</summary>
    public bool CheckFinishGame() => hasEnded;

    /// <summary>Ends with the battle, not only with the screen.</summary>
    public void Subscribe(IDisposable subscription) => disposable.Add(subscription);

    public void RxDispose() => disposable.Clear();

    /// <summary>A player has seen the opening show.</summary>
    public void EndOpening(string uid)
    {
        if (uid == GetMyParams().Player.uid)
            IsEndOpeningMine = true;
        else
            isEndOpeningOpponent = true;
    }

    /// <summary>Whether the opening hands may be dealt. The computer waits for nobody.</summary>
    public bool CheckMariganEnabled() =>
        IsEndOpeningMine && isEndOpeningOpponent
        || BattleSettings.battle_type is BattleKind.STORY or BattleKind.FREE
        || BattleSettings.vsmode == BattleSettings.VS_MODE.NPC
        || IsTutorial();

    public bool IsMariganSkip() => game.IsMariganSkip;

    /// <summary>Whether a script is at work.</summary>
    public bool IsTutorial() => Tutorial is { FreeFlg: false } && game.IsTutorial && BattleSettings.tutorial_type > 0;

    /// <summary>Whether the player may do something now: a script lets him do only what it asks for.</summary>
    public bool Allows(Func<ITutorialOperation, bool> question) => !IsTutorial() || question(Tutorial!);

    /// <summary>Whether a part of the screen is there: a lesson brings them one by one.</summary>
    public bool Shows(BattleExtras part) => Tutorial?.Shows(part) != false;

    public bool TutorialFree() => Tutorial?.FreeFlg == true;

    public void TutorialFreeEnd() => Tutorial?.ResetFreeFlg();

    public UnitParams GetLeader(Actor side) => sides[side].GetLeader()!;

    public UnitParams GetMyLeader() => GetLeader(BattleData.myActor);

    public string GetLeaderName(Actor side)
    {
        var card = GetLeader(side).GetCardData();
        return Array.Find(SD.sd_Leader, row => row.card_id == card.ID)?.name ?? card.name;
    }

    public int GetDeckNum(Actor side) => CountIn(UNIT_STATUS.DECK, side);

    public int GetHandNum(Actor side) => CountIn(UNIT_STATUS.HAND, side);

    public int GetTrashNum(Actor side) => CountIn(UNIT_STATUS.DESTROY, side);

    public UnitParams? GetAllUnitParamID(QaUnitParam? card) => card is null ? null : GetAllUnitParamID(card.uid);

    public UnitParams? GetAllUnitParamID(int uid) => GetMyParams().GetUnitParam(uid) ?? GetEnemyParams().GetUnitParam(uid);

    /// <summary>The living unit on the cell, to be looked at or ordered now. It may still be on its way there.</summary>
    public UnitParams? GetAllUnitsPos(Position cell) => OwnFirst.SelectMany(side => side.unitparams).FirstOrDefault(unit => IsOn(unit, cell));

    /// <summary>The same for those whom a side commands now.</summary>
    public UnitParams? GetUnitFromPosition(Position cell, Actor side) =>
        OwnFirst.SelectMany(player => player.unitparams).FirstOrDefault(unit => unit.qaUnit.owner == side && IsOn(unit, cell));

    /// <summary>The units of both sides that stand on the board.</summary>
    public IEnumerable<UnitParams> UnitsOnField() =>
        OwnFirst.SelectMany(side => side.unitparams).Where(unit => unit.GetUnitStatus() == UNIT_STATUS.FIELD);

    public staticdata.Stage GetStage() => game.data.stage.sdata;

    public Weather? GetWeather() => Array.Find(SD.sd_Weather, row => row.ID == GetStage().weather);

    public bool CheckSpell(Card card) => Soldier.IsTreasure(card.attribute);

    /// <summary>Whether nothing is left for the local player but to end his turn.</summary>
    public bool CheckTurnAction() =>
        AllOf(BattleData.myActor).All(unit => unit.qaUnit.status switch
        {
            UNIT_STATUS.FIELD => unit.qaUnit.actCnt == 0 && !unit.CanStrike(),
            UNIT_STATUS.HAND => !unit.CheckUseCard(),
            _ => true,
        })
        && !GetMyParams().Player.ActiveFormations().Any();

    /// <summary>Lights the button when a formation stands ready, and says so once.</summary>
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

    /// <summary>Remembers who has felled a leader.</summary>
    public void SetFinishUnit(UnitParams? unit) => finishUnit = unit;

    public UnitParams? FinishUnit => finishUnit;

    /// <summary>Who speaks at the end: of the winners the one who has done it, if he has lived to see it, of the losers anybody.</summary>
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

    /// <summary>True the first time.</summary>
    public bool IsFirstBrokenShield() => !hasShieldBroken && (hasShieldBroken = true);

    /// <summary>The server does not believe this device: the battle is lost, once.</summary>
    public void AcceptVerdict()
    {
        if (hasVerdict || CheckFinishGame())
            return;
        hasVerdict = true;
        BattleOperationCore.OperationCore(new OpRetire(BattleData.myActor, 1));
    }

    /// <summary>Piles up both decks as they lie now.</summary>
    public void UpdateDeck()
    {
        foreach (var side in OwnFirst)
            CanvasCardUI.UpdateDeck(side.Player.actor, [.. AllOf(side.Player.actor).Where(unit => unit.GetUnitStatus() == UNIT_STATUS.DECK)]);
        CanvasCardUI.DeckDrawScale(true);
        CanvasCardUI.DeckDrawScale(false);
    }

    /// <summary>Looks anew at what a side can play.</summary>
    public void UpdateCost(Actor side) => ForAllOf(side, unit => unit.UpdateCost());

    public void ResetCursor(Actor side) => ForAllOf(side, unit => unit.ViewCursor(false));

    /// <summary>Nobody looks tired between two turns.</summary>
    public void TurnEndChangeColor()
    {
        foreach (var unit in OwnFirst.SelectMany(side => side.unitparams))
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

    void ForAllOf(Actor side, Action<UnitParams> action)
    {
        foreach (var unit in AllOf(side))
            action(unit);
    }

    /// <summary>Whatever belongs to a side now: some cards change hands.</summary>
    IEnumerable<UnitParams> AllOf(Actor side) => OwnFirst.SelectMany(player => player.unitparams).Where(unit => unit.Owner == side);

    /// <summary>All cards that a side commands, wherever they are.</summary>
    public int GetCardNum(Actor side) => AllOf(side).Count();

    int CountIn(UNIT_STATUS zone, Actor side) => AllOf(side).Count(unit => unit.GetUnitStatus() == zone);

    static bool IsOn(UnitParams unit, Position cell) => unit.qaUnit.pos == cell && unit.qaUnit.IsAlive;
}
