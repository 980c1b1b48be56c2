using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The opening show: both leaders, the field, the weather, and who begins. Then the player reports ready.</summary>
sealed class CommandGameStart(Node node) : BattleCommandBase(node)
{
    /// <summary>Seconds between ready reports, until one has come back.</summary>
    const float operateOpEndInterval = 3;

    const string Scene = CutsceneName.Opening;

    // Slots of the scene, first for pictures, then for texts.
    const int OwnLeader = 0, EnemyLeader = 4, WeatherIcon = 8;
    const int OwnName = 0, EnemyName = 1, StageName = 2, WeatherText = 3, OwnLeaderName = 4, EnemyLeaderName = 5;

    public override async Task LogCoroutineCommand()
    {
        var stage = GameManager.GetStage();
        foreach (var sound in stage.soundname)
            SoundManager.PlaySE(sound);
        ShowLeader(OwnLeader, OwnLeaderName, BattleData.myActor);
        ShowLeader(EnemyLeader, EnemyLeaderName, BattleData.enemyActor);
        BattleData.Subtitle = BattleSettings.story_subtitle;
        CutsceneAnimator.SetText(Scene, StageName, BattleData.Subtitle is "" ? stage.name : BattleData.Subtitle);
        ShowWeather();
        ShowPlayer(OwnName, firstImage: 1, GameManager.GetMyParams().Player);
        ShowPlayer(EnemyName, firstImage: 5, GameManager.GetEnemyParams().Player);
        if (BattleSettings.vsmode == BattleSettings.VS_MODE.NPC)
            CutsceneAnimator.SetObjectVisible(Scene, 2, false);
        GameUI.MaskReset();
        CameraUtil.ActiveUICamera(false);

        await PlayStart(stage);
        if (BattleSettings.battle_type == BattleKind.PUZZLE)
            _ = Run(() => GameUI.ViewUI(true, VIEW_UI.FACE)); // puzzles draw no lots
        else
            await DoOrder();
        _ = Run(OperateOpeningEnd);
        GameLock.SetMask();
        var showTask = Run(() => GameUI.ViewUI(true, VIEW_UI.DECK));
        // Players open a puzzle to think, not to watch.
        if (BattleSettings.battle_type != BattleKind.PUZZLE)
            await showTask;
    }

    async Task PlayStart(staticdata.Stage stage)
    {
        if (GameManager.IsTutorial())
            SoundManager.PlayBGM(BattleSettings.tutorial_type switch { 1 or 2 => BGM.FirstBattles, 3 => BGM.CaoCao, _ => 0 });
        else if (BattleSettings.bgm_id != 0)
            SoundManager.PlayBGM(BattleSettings.bgm_id);
        else
            SoundManager.PlayLeaderBGM(GameManager.GetLeader(BattleData.enemyActor).GetCardData().ID);
        // They apply to one battle only.
        (BattleSettings.story_subtitle, BattleSettings.bgm_id) = ("", 0);
        CutsceneAnimator.CutSceneActive(Scene, true);
        _ = Run(() => CutsceneAnimator.PlayCutscene(Scene));
        await CutsceneAnimator.PlayOpeningCutscene(stage, OnPlayOpening);
    }

    async Task DoOrder()
    {
        _ = Run(() => GameUI.ViewUI(true, VIEW_UI.FACE));
        ShowSleeve(0);
        ShowSleeve(1);
        CutsceneAnimator.CutSceneActive(CutsceneName.TurnOrder, true);
        CutsceneAnimator.SetParameter(CutsceneName.TurnOrder, "Player", BattleData.myActor == Actor.PLAYER ? 1 : 0);
        await CutsceneAnimator.PlayCutscene(CutsceneName.TurnOrder, OnPlayOpening);
        var speakers = GameManager.GetMyParams().Player.cardList.Where(card => card.sdata.same_unit != 0 && !card.IsSpell()).ToArray();
        if (speakers.Length > 0)
            SoundManager.PlayVoice(speakers[Stage.Random.Next(speakers.Length)].sdata.ID, VoiceLine.BattleStart);
        GameUI.SetSenkou(BattleData.myActor);
    }

    void ShowSleeve(int slot)
    {
        if (GameManager.DefaultSleeve is { } sleeve)
            CutsceneAnimator.SetImage(CutsceneName.TurnOrder, slot, sleeve.AssetBundle(), sleeve.Asset());
    }

    void OnPlayOpening()
    {
        GameUI.MaskReset();
        CameraUtil.ActiveUICamera(true);
    }

    async Task OperateOpeningEnd()
    {
        var last = double.NegativeInfinity;
        while (!GameManager.IsEndOpeningMine)
        {
            if (Stage.Clock.Now - last > operateOpEndInterval)
            {
                last = Stage.Clock.Now;
                BattleOperationCore.OperationCore(new OpOpeningEnd(GameManager.GetMyParams().Player.uid));
            }
            await NextFrame;
        }
    }

    void ShowLeader(int image, int text, Actor side)
    {
        CutsceneAnimator.SetCutin(Scene, image, GameManager.GetLeader(side), facesRight: side == BattleData.myActor);
        CutsceneAnimator.SetText(Scene, text, GameManager.GetLeaderName(side));
    }

    void ShowWeather()
    {
        var weather = GameManager.GetWeather();
        if (weather is not null)
            CutsceneAnimator.SetImage(Scene, WeatherIcon, weather.AssetBundleWeatherIcon(), weather.icon);
        var hasEffect = weather is { trigger: not 0, effects.Length: > 0 };
        if (hasEffect)
            CutsceneAnimator.SetText(Scene, WeatherText, weather!.text);
        CutsceneAnimator.SetObjectVisible(Scene, 0, hasEffect);
        CutsceneAnimator.SetObjectVisible(Scene, 1, hasEffect);
    }

    void ShowPlayer(int text, int firstImage, QaPlayer player)
    {
        CutsceneAnimator.SetText(Scene, text, player.Name);
        Show(firstImage, player.Emblem?.AssetBundle(), player.Emblem?.Asset());
        Show(firstImage + 1, player.UserTitle?.AssetBundle(), player.UserTitle?.Asset());
        Show(firstImage + 2, player.RankTable?.AssetBundle(), player.RankTable?.Asset());

        void Show(int slot, string? bundle, string? name) => CutsceneAnimator.SetImage(Scene, slot, bundle ?? "", bundle is null ? "" : name ?? "");
    }
}
