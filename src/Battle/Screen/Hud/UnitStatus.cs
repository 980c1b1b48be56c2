using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// The panel that describes the pressed unit or card: its numbers, reach, skills and current states.
/// </summary>
sealed class UnitStatus : BattlePart, IUnitStatus
{
    const float Width = 300, Edge = 16, HeadHeight = 112, MostSkills = 320, Sign = 30, SignGap = 4;

    /// <summary>Up to these heights, the panel also explains the unit's states, and those that its skills mention.</summary>
    const float MostWithStates = 280, MostWithWords = 230;

    const int SmallPrint = 17;

    /// <summary>Up to this many more states are listed by name.</summary>
    const int MostNamed = 2;

    readonly Node panel, numbers, uiState;
    readonly UnitStatusPlace place;
    readonly Group look;
    readonly Image unitFace, typeImage;
    readonly Text nameText, textMoveRange;
    readonly StatPlate cost, attack, health;
    readonly ReachGrid reach;
    readonly ScrollView uiScroll;
    readonly List<UISkill> abilityElements = [];
    readonly List<Image> stateList = [];
    UnitParams? shown;
    int toldHealth;
    Position toldPlace;
    bool isview, needsPlace;

    public UnitStatus(Node node) : base(node)
    {
        Stage.Put<IUnitStatus>(this);
        Stage.Put(this);
        panel = new Node("UnitStatus", node) { Size = new(Width, 300), Active = false };
        place = new(panel);
        look = new Group(panel);
        var sheet = panel.Covered("panel-sheet", Ground.Kind.Parchment);
        sheet.Get<Image>()!.TakesInput = false;
        _ = new OpenOverTargets(panel, place);
        panel.OnTap(OpenDetail);

        var inside = sheet.Inside(Edge, 12, Edge, 12);
        typeImage = inside.Picture(30, 30).At(Anchor.TopLeft, -2, -2);
        nameText = inside.Label("", 25).Aligned(TextAlign.Left).Within(160).At(Anchor.TopLeft, 32, -2);
        textMoveRange = inside.Note("", 70);
        textMoveRange.Node.At(Anchor.TopRight, 0, -7);
        unitFace = inside.Picture(72, 72).At(Anchor.TopLeft, -3, -36);
        numbers = inside.Place(126, 44).At(Anchor.TopLeft, 72, -48);
        (cost, attack, health) = (Plate("stat-cost", -42), Plate("stat-attack", 0), Plate("stat-health", 42));
        reach = new ReachGrid(inside).At(Anchor.TopRight, 0, -34);

        uiState = inside.Row(SignGap).At(Anchor.TopLeft, 0, -HeadHeight);
        uiScroll = new(new Node("UnitViewport", inside) { Anchor = Anchor.AcrossBottom, Pivot = new(0.5f, 0) });
        _ = new ScrollShades(uiScroll);
        uiScroll.Node.Get<Zone>()!.TakesInput = false;
        _ = new OpenOverTargets(uiScroll.Node, place);
        uiScroll.Node.OnTap(OpenDetail);
        _ = new Column(uiScroll.Content) { Spacing = 6, Align = new(0, 1) };
        _ = new FitContent(uiScroll.Content) { Width = false };

        StatPlate Plate(string picture, float x) => new(numbers, picture) { Place = new(x, 0), Node = { Scale = new(1.28f) } };
    }

    /// <summary>The data for the list of skills and states.</summary>
    public MenuSendData GetMenuData { get; } = new();

    public bool ActiveDetail => GetMenuData.ability.Length > 0 || GetMenuData.formation.Length > 0 || GetMenuData.state is { Length: > 0 } || GetMenuData.ground is not null;

    float SignsHeight => uiState.Active ? Sign + 6 : 0;

    float SkillsHeight => uiScroll.Content.Get<Column>()!.WantedHeight(Width - 2 * Edge);

    public void SetUnitParams(UnitParams unit)
    {
        if (GameManager.IsTutorial())
            return;
        CanvasForecastUI.SetActive(false);
        shown = unit;
        Tell(unit);
        uiScroll.VerticalShare = 1;
        panel.Active = isview = needsPlace = true;
        look.Opacity = 1;
        PointOut(unit);
    }

    public void Refresh()
    {
        if (!panel.Active || shown is not { } unit)
            return;
        // The player's cards are also described in the hand, and before they appear on the board.
        var isAtHand = unit.Owner == BattleData.myActor && unit.GetUnitStatus() is UNIT_STATUS.HAND or UNIT_STATUS.FIELD;
        if (unit.IsHidden || !unit.HasStatus && !isAtHand)
        {
            Reset();
            return;
        }
        Tell(unit);
        PointOut(unit);
        needsPlace |= unit.previousPos != toldPlace;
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
        if (unit == shown || unit.Told.role == UNIT_ROLE.LEADER)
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
    public void Fade(bool show) => look.Fade(show ? 1 : 0, 0.25f);

    protected override void OnLateUpdate()
    {
        if (shown is not { } unit)
            return;
        if (unit.NowHP != toldHealth)
            ShowHead(unit);
        if (!needsPlace && !place.IsOutdated)
            return;
        // By now the cells to keep free are lit.
        (needsPlace, toldPlace) = (false, unit.previousPos);
        panel.Position = place.Find(unit, panel.Size);
    }

    void PointOut(UnitParams unit)
    {
        // A newly played unit can be selected before it is visible.
        if (unit.HasStatus)
            FieldUnitCursor.SetSelectCursor(0, unit.previousPos);
        else
            FieldUnitCursor.ActiveSelectCursor(false);
    }

    void Tell(UnitParams unit)
    {
        var record = unit.Told;
        (GetMenuData.cardid, GetMenuData.ability) = (record.sdata.ID, record.abilities);
        (GetMenuData.state, GetMenuData.formation) = ([.. record.states], record.formations);
        GetMenuData.ground = unit.HasStatus && GameManager.game.data.board.Index(unit.previousPos) is { sdata: { ID: not 0 } ground } ? ground : null;
        ShowHead(unit);
        // Add explanations only while they leave room for the board. The list that a tap opens has all of them.
        var explained = new HashSet<IStaticData>();
        Explain(Borne(record).Select(state => state.contents), MostWithStates);
        Explain([.. record.abilities.SelectMany(ability => ability.Dependency()), .. record.formations.SelectMany(formation => formation.Dependency())], MostWithWords);
        ShowTexts(unit, explained);
        Fit();

        void Explain(IEnumerable<IStaticData> records, float most)
        {
            foreach (var state in records.OfType<AbilityContents>().Where(explained.Add))
            {
                ShowTexts(unit, explained);
                if (SignsHeight + SkillsHeight > most)
                    explained.Remove(state);
            }
        }
    }

    static IEnumerable<QaState> Borne(QaUnitParam unit) => unit.states.Where(state => state.contents.visible == 1);

    void ShowTexts(UnitParams unit, HashSet<IStaticData> explained)
    {
        var borne = Borne(unit.Told).ToArray();
        var others = Array.FindAll(borne, state => !explained.Contains(state.contents));
        var unnamed = others.Length > MostNamed ? others : [];
        ShowSigns(unnamed);
        ShowSkills(unit, [.. borne.Except(unnamed)], explained);
    }

    void ShowHead(UnitParams unit)
    {
        var (card, record) = (unit.GetCardData(), unit.Told);
        nameText.Value = card.name;
        unitFace.Show(card.AssetBundleThumb(), card.AssetFace(record.owner == BattleData.myActor));
        typeImage.Show("", $"icon-{card.SoldierSign()}-dark@30");
        cost.Show(record.cost, card.cost, isCost: true);
        attack.Show(record.ATK(), record.maxatk);
        // The health as shown on the board: the engine already knows of later blows.
        health.Show(toldHealth = unit.NowHP, record.maxhp);
        textMoveRange.Value = Game("UNITSTATUS_DETAIL_RANGE");
        textMoveRange.Node.Active = reach.Node.Active = attack.Node.Active = health.Node.Active = !unit.IsSpell;
        if (!unit.IsSpell)
            reach.Show(record);
    }

    void ShowSigns(QaState[] states)
    {
        for (var i = 0; i < states.Length; i++)
        {
            if (i == stateList.Count)
                stateList.Add(uiState.Picture(Sign, Sign));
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
            Row(state.FullName(), explained.Contains(record) ? record.contents.Small(SmallPrint) : "", (record.AssetBundleStateIcon(), record.icon), isFaint: false);
        if (GetMenuData.ground is { } ground)
            Row(ground.name, ground.description.Small(SmallPrint), null, isFaint: false);
        foreach (var ability in unit.Told.abilities.Where(ability => ability.sdata.ui_visible == 1))
        {
            var icon = Array.Find(SD.sd_AbilityTarget, row => row.ID == ability.sdata.target_id) is { icon.Length: > 0 } target
                ? (target.AssetBundleIcon(), target.icon) : default((string, string)?);
            var text = Explain(ability.Description(), ability.Dependency()).Called(Data.Ability.OwnName(ability.sdata));
            Row(ability.sdata.name, text, icon, ability.IsSeal());
        }
        // List the next formation first, and each only once.
        foreach (var formation in unit.Told.formations.OrderByDescending(formation => formation.level == next).DistinctBy(formation => formation.sdata.ID))
        {
            var record = formation.sdata;
            Row(record.name, Explain(record.text, formation.Dependency()), (record.AssetBundle(), record.AssetIcon()),
                isFaint: formation.level < next || unit.Told.Kakuran());
        }
        for (var i = rows; i < abilityElements.Count; i++)
            abilityElements[i].Node.Active = false;

        string Explain(string text, IStaticData[] records) => text.Explained(records.Where(explained.Contains).Except(states.Select(state => state.contents)), SmallPrint);

        void Row(string name, string text, (string, string)? icon, bool isFaint)
        {
            if (rows == abilityElements.Count)
                abilityElements.Add(new(uiScroll.Content));
            abilityElements[rows++].SetText(name, text, icon, isFaint);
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
        var skills = MathF.Min(MostSkills, SkillsHeight);
        uiScroll.Node.SizeDelta = new(0, skills);
        panel.Size = new(Width, HeadHeight + SignsHeight + skills + 26);
    }
}
