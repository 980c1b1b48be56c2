using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>A side calls a formation: its general speaks, then the shape is shown.</summary>
sealed class CommandFormationUser(Node node) : BattleCommandBase(node)
{
    /// <summary>Each banner appears twice in the scene. Its large pale copy is this many slots later.</summary>
    const int MaxMembers = FormationCells.MaxMembers;

    public override async Task LogCoroutineCommand()
    {
        DraggingUnit.ReleaseTapCard();
        DraggingUnit.Release();
        DraggingUnit.TapMode(false);
        UnitStatus.Reset();
        FormationWindow.FormationActive = true;
        CanvasUI.ViewSelectReset();
        FormationWindow.ViewFormationWindow(false);
        SoundManager.PlaySE(SE.Formation);
        CutsceneAnimator.SkipMask(true);
        var units = GameManager.PlayerParams(actor).unitparams;
        foreach (var unit in units)
            unit.ModelChangeColor(DefineColor.UNIT_POSS_ACTION);
        GameUI.SetUnitPanelVisible(false);
        // The panels slide out while the call comes in.
        var hideTask = Run(() => GameUI.ViewUI(false, VIEW_UI.ALL));
        SoundManager.PlayVoice(GameManager.GetLeader(actor).GetCardData().ID, VoiceLine.FormationCall);

        if (Units.FirstOrDefault() is { } user)
            await PlayScenes(user);
        await hideTask;

        _ = Run(() => GameUI.ViewUI(true, VIEW_UI.ALL));
        GameUI.SetUnitPanelVisible(true);
        CanvasEndButton.ViewPushTurnEnd(IsMine && GameManager.CheckTurnAction());
        EmotionManager.CPUEmotion(BattleData.enemyActor, IsMine ? "Emo_5" : "Emo_4", "", IsMine ? VoiceLine.EnemyFormation : VoiceLine.OwnFormation);
        CameraUtil.Active3DCamera(true);
        CutsceneAnimator.SkipMask(false);
        FormationWindow.FormationActive = false;
    }

    async Task PlayScenes(UnitParams user)
    {
        var isOwn = user.Owner == BattleData.myActor;
        const string call = CutsceneName.FormationCall;
        CutsceneAnimator.SetBattleImage(call, 0, user, isOwn);
        CutsceneAnimator.SetBattleImage(call, 1, user, isOwn);
        CutsceneAnimator.SetText(call, 0, UnitActionPlayer.FindSpeech(user)?.Message_Formation ?? "");
        var formation = Array.Find(SD.sd_Formation, row => row.ID == param);
        // Its figures and pictures load while the general speaks.
        if (formation is not null)
            PrepareScene(CutsceneAnimator, formation, isOwn);
        await CutsceneAnimator.PlayCutscene(call);
        if (formation is null)
            return;
        await CutsceneAnimator.PlayCutscene(formation.cutscene);
        // Explain the opponent's formation before its effects follow.
        if (!isOwn)
            AbilityStatus.SetAbilityData(user, new() { name = formation.name, text = formation.text });
    }

    /// <summary>Prepares the scene of a formation.</summary>
    internal static void PrepareScene(ICutsceneAnimator scenes, Formation formation, bool isOwn)
    {
        var scene = formation.cutscene;
        var memberCount = Math.Min(formation.fpos_c.Length, MaxMembers);
        for (var i = 0; i < memberCount; i++)
        {
            scenes.SetImage(scene, i, formation.AssetBundle(), formation.AssetBanner(i, isOwn));
            scenes.SetImage(scene, i + MaxMembers, formation.AssetBundle(), formation.AssetBanner(i, isOwn));
        }
        scenes.SetText(scene, 0, formation.title_eng);
        scenes.SetText(scene, 1, formation.title_eng);
        scenes.SetParameter(scene, "Player", isOwn ? 1 : 0);
        scenes.SetParameter(scene, "CharCount", memberCount);
        scenes.CutSceneActive(scene, true);
    }
}
