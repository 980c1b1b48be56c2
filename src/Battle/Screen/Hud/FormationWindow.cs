using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// The formations of the player's leader and other units on the board: what each does and, on the board above, where its members must stand.
/// The window covers the hand.
/// </summary>
sealed partial class FormationWindow : BattlePart, IFormationWindow
{
    const float UNDER_POINT = -360, fadeTime = 0.136f, moveTime = 0.272f;

    FormationCoordinate? selectedFormation;
    Tween? tw;
    bool wasMyTurn;

    /// <summary>Whether a formation was called and is not over yet. If the engine refuses it, this resets itself.</summary>
    public bool FormationActive { get; set; }

    public bool IsWindowActive { get; private set; }

    /// <summary>The button that opens the window.</summary>
    public Node OpenButton => formationButtonCG.Node;

    public Node Panel => formationPanel;

    /// <summary>The button that calls a formation.</summary>
    public Node CallButton => buttonFormation.Node;

    bool IsMyTurn => BattleData.turnPlayer == BattleData.myActor;

    public void ViewFormationWindow(bool on)
    {
        if (on == IsWindowActive || !on && GameManager is { Tutorial.KeepsFormationsOpen: true })
            return;
        IsWindowActive = on;
        tw?.Kill();
        formationButtonCG.CatchesPointer = !on;
        _ = formationButtonCG.Fade(on ? 0 : 1, fadeTime);
        _ = formationWindowCG.Fade(on ? 1 : 0, fadeTime);
        if (on)
            Open();
        else
            Close();
    }

    public void CloseIfAllowed()
    {
        if (GameManager.IsTutorial())
            return;
        SoundManager.PlaySE(SE.Back);
        ViewFormationWindow(false);
    }

    public void ActiveFormationButton(bool lit) => ready.Active = lit;

    public void UpdateFormationButton(bool show) =>
        formationButton.Node.Active = show && GameManager.IsAvailable(BattleExtras.Formations) && Formations().Length > 0;

    /// <summary>A turn may begin while the window is open.</summary>
    protected override void OnUpdate()
    {
        if (IsWindowActive && wasMyTurn != IsMyTurn)
            Fill();
    }

    void OpenIfAllowed()
    {
        if (FormationActive || !GameUI.IsMenuEnable || !GameManager.Allows(static script => script.CheckFormationButton()))
            return;
        Stage.Get<BattleInput>().Reset();
        SoundManager.PlaySE(SE.TurnPage);
        ViewFormationWindow(true);
    }

    void Choose(SelectFormation button)
    {
        SoundManager.PlaySE(SE.Choose);
        Select(button);
    }

    /// <summary>Calls the chosen formation.</summary>
    void Accept()
    {
        if (selectedFormation is not { } placement || BattleOperationCore.WaitOperation || !GameManager.Allows(static script => script.CheckFormationActivate()))
            return;
        SoundManager.PlaySE(SE.Confirm);
        BattleOperationCore.OperationCore(new OpFormation(placement.uid, placement.fid, placement.id));
        ViewFormationWindow(false);
        FormationActive = true;
        Run(async () =>
        {
            await Until(() => !BattleOperationCore.WaitOperation && BattleCommandManager is { IsEmpty: true } && BattleCommandManager.EndCommand());
            FormationActive = false;
        });
    }

    void Open()
    {
        Fill();
        formationPanel.Active = true;
        formationPanel.Position = formationPanel.Position with { Y = UNDER_POINT };
        tw = formationPanel.MoveY(0, moveTime, Ease.OutCirc);
    }

    void Close()
    {
        BattleField.ClearField(TileLayerLevel.SelectUnit);
        tw = formationPanel.MoveY(UNDER_POINT, moveTime);
        Run(async () =>
        {
            if (await tw)
                formationPanel.Active = false;
        });
    }

    /// <summary>Selects a formation that can be called, or else the leader's next one.</summary>
    void Fill()
    {
        wasMyTurn = IsMyTurn;
        var placements = Formations();
        while (buttonList.Count < placements.Length)
            buttonList.Add(new(content, Choose));
        for (var i = 0; i < buttonList.Count; i++)
        {
            buttonList[i].Node.Active = i < placements.Length;
            if (i < placements.Length)
                buttonList[i].SetButton(placements[i]);
        }
        var shown = buttonList.Take(placements.Length).ToList();
        Select(shown.Find(button => CanCall(button.GetFormation!)) ?? shown.Find(button => !WasCalled(button.GetFormation!)) ?? shown.FirstOrDefault());
    }

    void Select(SelectFormation? chosen)
    {
        foreach (var button in buttonList)
            button.Select(button == chosen);
        selectedFormation = chosen?.GetFormation;
        if (selectedFormation is not null)
            WindowUpdate(selectedFormation);
    }

    void WindowUpdate(FormationCoordinate placement)
    {
        var formation = placement.Formation()!;
        var entry = Array.Find(SD.sd_AbilityList, row => row.ID == formation.detail_id);
        textTitle.Value = $"{entry?.name}: {placement.card.sdata.name}";
        textInfo.Value = entry?.description ?? "";
        if (IsMyTurn)
        {
            BattleField.ClearField(TileLayerLevel.SelectUnit);
            BattleField.FormationTile(placement);
        }

        buttonFormation.Interactable = CanCall(placement);
        (buttonFormation.Label, hintText.Value) = GetButtonTexts(placement);
    }

    /// <summary>The button's label and, on the player's turn, the text below it: why it is disabled, or that it works only once.</summary>
    (string Label, string Reason) GetButtonTexts(FormationCoordinate placement)
    {
        var me = GameManager.GetMyParams().Player;
        if (WasCalled(placement))
            return (GetGameText("FORMATION_BUTTO_END"), "");
        if (IsMyTurn && me.formationCnt == 0)
            return (GetGameText("FORMATION_BUTTON_REFUSE"), GetGameText("FORMATION_DISABLE_TURN"));
        return (GetGameText("FORMATION_BUTTON_ACCEPT"), IsMyTurn ? GetHint(placement, me) : "");
    }

    /// <summary>What the player must change on the board before calling it; if nothing, that it works only once.</summary>
    string GetHint(FormationCoordinate placement, QaPlayer me)
    {
        var cells = placement.Range().ToArray();
        var members = me.board.Where(unit => cells.Contains(unit.pos)).ToArray();
        return cells.Any(cell => GameManager.game.data.board.Index(cell) is null) ? "No room for its shape."
            : members.Length < cells.Length ? "Fill every lit cell."
            : placement.card.Kakuran() ? "Confusion forbids it."
            : members.Any(unit => unit.Sekizyo()) ? "Stone takes no part."
            : "Once per battle.";
    }

    /// <summary>The formations of the player's units on the board. Each is placed relative to its unit, so cards elsewhere have none.</summary>
    FormationCoordinate[] Formations() =>
    [
        .. GameManager.GetMyParams().Player.board.OrderByDescending(unit => unit.role == UNIT_ROLE.LEADER)
            .SelectMany(unit => unit.formations).SelectMany(formation => formation.coordinates),
    ];

    bool CanCall(FormationCoordinate placement) => IsMyTurn && !FormationActive && GameManager.GetMyParams().Player.ActiveFormations().Contains(placement);

    /// <summary>Whether it was called. Each works only once, in the order of levels.</summary>
    static bool WasCalled(FormationCoordinate placement) =>
        placement.card.formations.First(formation => formation.coordinates.Contains(placement)).level < placement.card.formationLevel;
}
