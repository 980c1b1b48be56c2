using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The layout around the board, in groups that are shown and hidden together.</summary>
sealed class GameUI : BattlePart, IGameUI
{
    public static readonly Vector2 OwnFacePosition = new(-258, -316);

    readonly HudGroup deckB, deckT, bottom, top, turnEnd, special, faces;
    readonly Image subTextBG, uiMask;
    readonly Text name, stageText;
    readonly Image weather;
    readonly PushButton battleLog;
    Tween? maskFade;

    public GameUI(Node node) : base(node)
    {
        Stage.Register<IGameUI>(this);
        Stage.Register(this);
        // Large cards are shown in front of the mask.
        uiMask = new(new Node("Mask", node).Fill()) { Tint = Colours.Lacquer with { A = 0 }, TakesInput = false };
        deckT = new(node, nameof(uiDeckT), new(0, 200));
        deckB = new(node, nameof(uiDeckB), new(0, -200));
        subTextBG = node.Picture("shadow-up", WindowArea.MaxCanvasSize.X, 260);
        (subTextBG.Node.Position, subTextBG.Tint) = (new(0, -438), Color.White with { A = 0 });
        top = new(node, nameof(uiT), new(0, 40));
        bottom = new(node, nameof(uiB), new(0, -40));
        turnEnd = new(node, nameof(uiTE), new(200, 0));
        special = new(node, nameof(uiSp));
        faces = new(node, "Faces");

        _ = new CanvasBossUI(faces.Node);
        name = uiT.Label("", 25).AsPlainText().Aligned(TextAlign.Left).FitWidth(180);
        (name.Node.Pivot, name.Node.Position) = (new(0, 0.5f), new(-184, 522));
        stageText = uiSp.Label("", 22);
        stageText.Node.Position = new(0, 354);
        uiT.RoundButton("Button_Menu", "settings", () => OpenMenuIfAllowed(SceneName.SceneGameMenu), size: 76).At(266, 514);
        weather = uiT.Picture(72, 72);
        (weather.Node.Name, weather.Node.Position, weather.TakesInput) = ("Button_Weather", new(266, 437), true);
        _ = new Button(weather.Node) { PressedLook = new() { Scale = 0.95f } };
        weather.Node.OnTap(() => OpenMenuIfAllowed(SceneName.SceneGameMenuWeather));
        battleLog = uiT.RoundButton("Button_BattleLog", "book", () => BattleLogView.Toggle(), size: 76).At(266, 360);
    }

    /// <summary>Hand and deck of each side.</summary>
    public Node uiDeckB => deckB.Node;
    public Node uiDeckT => deckT.Node;

    public Node uiB => bottom.Node;
    public Node uiT => top.Node;

    /// <summary>The controls that end a turn.</summary>
    public Node uiTE => turnEnd.Node;

    /// <summary>Elements that only fade.</summary>
    public Node uiSp => special.Node;

    public bool IsMenuEnable { get; set; }

    /// <summary>Called once both leaders exist.</summary>
    public void Initialize()
    {
        CanvasBossUI.Initialize();
        name.Value = BattleSettings.vsmode == BattleSettings.VS_MODE.PLAYER
            ? GameManager.GetEnemyParams().Player.Name : GameManager.GetLeaderName(BattleData.enemyActor);
        // Plain fields all look the same: name them.
        stageText.Value = LocalStore.GetSimpleStage() ? GameManager.GetStage().name : "";
        if (GameManager.GetWeather() is { } currentWeather)
            weather.Show(currentWeather.AssetBundleWeatherIcon(), currentWeather.icon);
        SetHeaderVisible(true);
        battleLog.Node.Active = !GameManager.game.IsTutorial; // a tutorial has enough to learn
        DeckNumUI.Initialize();
    }

    public void OpenMenuIfAllowed(string menu)
    {
        if (BattleOperationCore.WaitOperation || !IsMenuEnable)
            return;
        Stage.Get<BattleInput>().Reset();
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.AddScene(menu);
    }

    /// <summary>Shows or hides whatever would stick out around a forecast.</summary>
    public void SetHeaderVisible(bool show)
    {
        uiSp.Active = uiDeckT.Active = show;
        CanvasBossUI.SetOpponentVisible(show);
        weather.Node.Active = show && GameManager.GetWeather() is not null;
    }

    public async Task ViewUI(bool isview, VIEW_UI part)
    {
        if (part is VIEW_UI.DECK or VIEW_UI.ALL)
        {
            View(deckB, deckT, faces);
            if (!isview)
                await Seconds(HudGroup.FadeSeconds);
        }
        if (part is VIEW_UI.UI or VIEW_UI.ALL)
        {
            View(bottom, top, turnEnd, special);
            if (isview)
                CanvasCardUI.TurnChange(BattleData.turnPlayer);
            else
            {
                CanvasCardUI.TurnEffectDisable();
                await Seconds(HudGroup.FadeSeconds);
            }
        }
        if (part is VIEW_UI.FACE or VIEW_UI.ALL)
            View(faces);
        if (isview)
            await Seconds(0.35f);

        void View(params ReadOnlySpan<HudGroup> groups)
        {
            foreach (var group in groups)
                group.SetVisible(isview);
        }
    }

    public void SetSenkou(Actor side) => InitializeDrawView.SetOrder(isFirst: side == Actor.PLAYER);

    /// <summary>Nothing to do: the text goes with the opening hand.</summary>
    public void ReleaseSenkou()
    {
    }

    public void SetHandDimmed(bool on) => subTextBG.Fade(on ? 0.6f : 0, HudGroup.FadeSeconds);

    public void MaskReset()
    {
        maskFade?.Kill(); // its last step may still come in this frame
        uiMask.SetAlpha(0);
    }

    public void MaskFade(float value, float seconds) => maskFade = uiMask.Fade(value, seconds);

    public void ViewUnitStatus(bool on) => Layers.Signs.Active = on;

    public void HideCards() => uiDeckB.Active = uiDeckT.Active = false;

    public void SetUnitPanelVisible(bool show) => UnitStatus.SetVisible(show);
}
