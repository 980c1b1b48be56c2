using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// The panel that describes the pressed unit or card: its numbers, reach, skills and current states.
/// </summary>
sealed class UnitStatus : BattlePart, IUnitStatus
{
    const float Width = 300, Padding = 16, HeaderHeight = 112, MaxSkillsHeight = 320, IconSize = 30, SignGap = 4;

    /// <summary>Up to these heights, the panel also explains the unit's states, and those that its skills mention.</summary>
    const float MaxHeightForStates = 280, MaxHeightForTerms = 230;

    const int SmallFontSize = 17;

    /// <summary>Up to this many more states are listed by name.</summary>
    const int MaxNamedStates = 2;

    readonly Node panel, numbers, uiState;
    readonly UnitStatusPlacement placement;
    readonly Group group;
    readonly Image unitFace, typeImage;
    readonly Text nameText, textMoveRange;
    readonly StatPlate cost, attack, health;
    readonly ReachGrid reach;
    readonly ScrollView uiScroll;
    readonly List<UISkill> abilityElements = [];
    readonly List<Image> stateList = [];
    UnitParams? shown;
    int shownHealth;
    Position shownPosition;
    bool isview, needsPlacement;

    public UnitStatus(Node node) : base(node)
    {
        Stage.Register<IUnitStatus>(this);
        Stage.Register(this);
        panel = new Node("UnitStatus", node) { Size = new(Width, 300), Active = false };
        placement = new(panel);
        group = new Group(panel);
        var sheet = panel.Panel("panel-sheet", Ground.Kind.Parchment);
        sheet.Get<Image>()!.TakesInput = false;
        _ = new PanelHitArea(panel, placement);
        panel.OnTap(OpenDetail);

        var content = sheet.Inset(Padding, 12, Padding, 12);
        typeImage = content.Picture(30, 30).At(Anchor.TopLeft, -2, -2);
        nameText = content.Label("", 25).Aligned(TextAlign.Left).FitWidth(160).At(Anchor.TopLeft, 32, -2);
        textMoveRange = content.Note("", 70);
        textMoveRange.Node.At(Anchor.TopRight, 0, -7);
        unitFace = content.Picture(72, 72).At(Anchor.TopLeft, -3, -36);
        numbers = content.Box(126, 44).At(Anchor.TopLeft, 72, -48);
        (cost, attack, health) = (CreatePlate("stat-cost", -42), CreatePlate("stat-attack", 0), CreatePlate("stat-health", 42));
        reach = new ReachGrid(content).At(Anchor.TopRight, 0, -34);

        uiState = content.Row(SignGap).At(Anchor.TopLeft, 0, -HeaderHeight);
        uiScroll = new(new Node("UnitViewport", content) { Anchor = Anchor.StretchBottom, Pivot = new(0.5f, 0) });
        _ = new ScrollShadows(uiScroll);
        uiScroll.Node.Get<HitArea>()!.TakesInput = false;
        _ = new PanelHitArea(uiScroll.Node, placement);
        uiScroll.Node.OnTap(OpenDetail);
        _ = new Column(uiScroll.Content) { Spacing = 6, Align = new(0, 1) };
        _ = new FitContent(uiScroll.Content) { Width = false };

        StatPlate CreatePlate(string picture, float x) => new(numbers, picture) { Position = new(x, 0), Node = { Scale = new(1.28f) } };
    }

    /// <summary>The data for the list of skills and states.</summary>
    public MenuSendData GetMenuData { get; } = new();

    public bool ActiveDetail => GetMenuData.ability.Length > 0 || GetMenuData.formation.Length > 0 || GetMenuData.state is { Length: > 0 } || GetMenuData.ground is not null;

    float SignsHeight => uiState.Active ? IconSize + 6 : 0;

    float SkillsHeight => uiScroll.Content.Get<Column>()!.GetPreferredHeight(Width - 2 * Padding);

    public void SetUnitParams(UnitParams unit)
    {
        if (GameManager.IsTutorial())
            return;
        CanvasForecastUI.SetActive(false);
        shown = unit;
        Describe(unit);
        uiScroll.FractionFromBottom = 1;
        panel.Active = isview = needsPlacement = true;
        group.Opacity = 1;
        Highlight(unit);
    }

    public void Refresh()
    {
        if (!panel.Active || shown is not { } unit)
            return;
        // The player's cards are also described in the hand, and before they appear on the board.
        var isMyActiveCard = unit.Owner == BattleData.myActor && unit.GetUnitStatus() is UNIT_STATUS.HAND or UNIT_STATUS.FIELD;
        if (unit.IsHiddenEnemy || !unit.IsOnBoard && !isMyActiveCard)
        {
            Reset();
            return;
        }
        Describe(unit);
        Highlight(unit);
        needsPlacement |= unit.previousPos != shownPosition;
    }

    public void Reset()
    {
        // The cells within an enemy's reach stay lit while its panel is open.
        if (shown is not null && GameManager.selectedunitparam is null)
            GameManager.SetSelectedUnit(null, false);
        FieldUnitCursor.ActiveSelectCursor(false);
        panel.Active = false;
        shown = null;
        if (SceneManager.CheckScene(SceneName.SceneGameMenuSkill))
            SceneManager.RemoveScene(SceneName.SceneGameMenuSkill);
    }

    public void CheckResetUnit(UnitParams unit)
    {
        if (unit == shown || unit.ShownRecord.role == UNIT_ROLE.LEADER)
            Reset();
    }

    public void InitializeView(bool on)
    {
        if (on == isview)
            return;
        isview = on;
        panel.Active = false;
        FieldUnitCursor.ActiveSelectCursor(on);
    }

    /// <summary>Hides the panel during a show.</summary>
    public void SetVisible(bool show) => group.Fade(show ? 1 : 0, 0.25f);

    protected override void OnLateUpdate()
    {
        if (shown is not { } unit)
            return;
        if (unit.NowHP != shownHealth)
            ShowHeader(unit);
        if (!needsPlacement && !placement.IsLeftoverFromOpening)
            return;
        // By now the cells to keep free are lit.
        (needsPlacement, shownPosition) = (false, unit.previousPos);
        panel.Position = placement.Find(unit, panel.Size);
    }

    void Highlight(UnitParams unit)
    {
        // A newly played unit can be selected before it is visible.
        if (unit.IsOnBoard)
            FieldUnitCursor.SetSelectCursor(0, unit.previousPos);
        else
            FieldUnitCursor.ActiveSelectCursor(false);
    }

    void Describe(UnitParams unit)
    {
        var record = unit.ShownRecord;
        (GetMenuData.cardid, GetMenuData.ability) = (record.sdata.ID, record.abilities);
        (GetMenuData.state, GetMenuData.formation) = ([.. record.states], record.formations);
        GetMenuData.ground = unit.IsOnBoard && GameManager.game.data.board.Index(unit.previousPos) is { sdata: { ID: not 0 } ground } ? ground : null;
        ShowHeader(unit);
        // Add explanations only while they leave room for the board. The list that a tap opens has all of them.
        var explained = new HashSet<IStaticData>();
        Explain(GetVisibleStates(record).Select(state => state.contents), MaxHeightForStates);
        Explain([.. record.abilities.SelectMany(ability => ability.Dependency()), .. record.formations.SelectMany(formation => formation.Dependency())], MaxHeightForTerms);
        ShowDescriptions(unit, explained);
        Fit();

        void Explain(IEnumerable<IStaticData> records, float maxHeight)
        {
            foreach (var state in records.OfType<AbilityContents>().Where(explained.Add))
            {
                ShowDescriptions(unit, explained);
                if (SignsHeight + SkillsHeight > maxHeight)
                    explained.Remove(state);
            }
        }
    }

    static IEnumerable<QaState> GetVisibleStates(QaUnitParam unit) => unit.states.Where(state => state.contents.visible == 1);

    void ShowDescriptions(UnitParams unit, HashSet<IStaticData> explained)
    {
        var visibleStates = GetVisibleStates(unit.ShownRecord).ToArray();
        var others = Array.FindAll(visibleStates, state => !explained.Contains(state.contents));
        var unnamed = others.Length > MaxNamedStates ? others : [];
        ShowStateIcons(unnamed);
        ShowSkills(unit, [.. visibleStates.Except(unnamed)], explained);
    }

    void ShowHeader(UnitParams unit)
    {
        var (card, record) = (unit.GetCardData(), unit.ShownRecord);
        nameText.Value = card.name;
        unitFace.Show(card.AssetBundleThumb(), card.AssetFace(record.owner == BattleData.myActor));
        typeImage.Show("", $"icon-{card.GetSoldierTypeIconName()}-dark@30");
        cost.Show(record.cost, card.cost, isCost: true);
        attack.Show(record.ATK(), record.maxatk);
        // The health as shown on the board: the engine already knows of later blows.
        health.Show(shownHealth = unit.NowHP, record.maxhp);
        textMoveRange.Value = GetGameText("UNITSTATUS_DETAIL_RANGE");
        textMoveRange.Node.Active = reach.Node.Active = attack.Node.Active = health.Node.Active = !unit.IsSpell;
        if (!unit.IsSpell)
            reach.Show(record);
    }

    void ShowStateIcons(QaState[] states)
    {
        for (var i = 0; i < states.Length; i++)
        {
            if (i == stateList.Count)
                stateList.Add(uiState.Picture(IconSize, IconSize));
            stateList[i].Show(states[i].contents.AssetBundleStateIcon(), states[i].contents.icon);
        }
        for (var i = 0; i < stateList.Count; i++)
            stateList[i].Node.Active = i < states.Length;
        uiState.Active = states.Length > 0;
    }

    void ShowSkills(UnitParams unit, QaState[] states, HashSet<IStaticData> explained)
    {
        // Formations are called in the order of their levels; this one is next.
        var (rows, next) = (0, unit.qaUnit.formationLevel);
        foreach (var (state, record) in states.Select(state => (state, state.contents)))
            AddRow(state.GetNameWithTimeLeft(), explained.Contains(record) ? record.contents.WithFontSize(SmallFontSize) : "", (record.AssetBundleStateIcon(), record.icon), isInactive: false);
        if (GetMenuData.ground is { } ground)
            AddRow(ground.name, ground.description.WithFontSize(SmallFontSize), null, isInactive: false);
        foreach (var ability in unit.ShownRecord.abilities.Where(ability => ability.sdata.ui_visible == 1))
        {
            var icon = Array.Find(SD.sd_AbilityTarget, row => row.ID == ability.sdata.target_id) is { icon.Length: > 0 } target
                ? (target.AssetBundleIcon(), target.icon) : default((string, string)?);
            var text = Explain(ability.Description(), ability.Dependency()).WithSkillName(Data.Ability.FindOwnName(ability.sdata));
            AddRow(ability.sdata.name, text, icon, ability.IsSeal());
        }
        // List the next formation first, and each only once.
        foreach (var formation in unit.ShownRecord.formations.OrderByDescending(formation => formation.level == next)
            .DistinctBy(formation => formation.sdata.ID))
        {
            var record = formation.sdata;
            AddRow(record.name, Explain(record.text, formation.Dependency()), (record.AssetBundle(), record.AssetIcon()),
                isInactive: formation.level < next || unit.ShownRecord.Kakuran());
        }
        for (var i = rows; i < abilityElements.Count; i++)
            abilityElements[i].Node.Active = false;

        string Explain(string text, IStaticData[] records) => text.WithExplanations(records.Where(explained.Contains).Except(states.Select(state => state.contents)), SmallFontSize);

        void AddRow(string name, string text, (string, string)? icon, bool isInactive)
        {
            if (rows == abilityElements.Count)
                abilityElements.Add(new(uiScroll.Content));
            abilityElements[rows++].SetText(name, text, icon, isInactive);
        }
    }

    void OpenDetail()
    {
        if (!ActiveDetail)
            return;
        SoundManager.PlaySE(SE.OpenMenu);
        SceneManager.AddScene(SceneName.SceneGameMenuSkill, GetMenuData);
    }

    /// <summary>Makes the panel only as high as needed, so that more of the board is visible.</summary>
    void Fit()
    {
        var skillsHeight = MathF.Min(MaxSkillsHeight, SkillsHeight);
        uiScroll.Node.SizeDelta = new(0, skillsHeight);
        panel.Size = new(Width, HeaderHeight + SignsHeight + skillsHeight + 26);
    }
}
