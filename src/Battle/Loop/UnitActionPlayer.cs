using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Animations shared by several commands.</summary>
public sealed class UnitActionPlayer(Node node) : BattleComponent(node)
{
    /// <summary>The last turns are counted down from this number.</summary>
    const int LAST_TURN = 3;

    /// <summary>Fills in the final banner. Its pictures are large, and take a while to load.</summary>
    public void PrepareFinish(bool win)
    {
        var banner = GetBannerName(win);
        var speaker = GameManager.GetFinishUnit(win);
        if (FindSpeech(speaker) is { } speech)
            BattleAEManager.SetText(banner, 0, win ? speech.Message_Win : speech.Message_Lose);
        BattleAEManager.SetText(banner, 1, ResultMessage(win));
        BattleAEManager.SetCutin(banner, 1, speaker);
        BattleAEManager.FitImageToText(banner, 0);
    }

    /// <summary>Shows the final banner.</summary>
    /// <returns>Ends when the whole banner is visible.</returns>
    public Routine PlayFinish(bool win)
    {
        _ = Run(() => GameUI.ViewUI(false, VIEW_UI.ALL));
        SoundManager.StopBGM();
        SoundManager.PlaySE(win ? SE.Won : SE.Lost);
        return Run(() => BattleAEManager.PlayAE(GetBannerName(win)));
    }

    /// <summary>Explains in a sentence why the battle has ended.</summary>
    public string ResultMessage(bool win)
    {
        var own = GameManager.GetLeaderName(BattleData.myActor);
        var other = GameManager.GetLeaderName(BattleData.enemyActor);
        return GameManager.winType switch
        {
            ResultCode.TurnLimit when !win && BattleSettings.battle_type == BattleKind.PUZZLE => GetGameText("PUZZLE_LOSE", other),
            ResultCode.LeaderDead when GameManager.LeaderKiller?.GetCardData().name is { } name =>
                win ? GetGameText("DEAD_WIN", name, other) : GetGameText("DEAD_LOSE", own, name),
            ResultCode.Retire when GameManager.Tutorial is { tutorialSkip: true } => GetGameText("OTHER_WIN", own), // the player left, not the opponent
            ResultCode.Retire or ResultCode.NetworkWin or ResultCode.Cheat => win ? GetGameText("RETIRE_WIN", other) : GetGameText("RETIRE_LOSE", own),
            ResultCode.DeckEmpty => GetGameText(win ? "DECKOUT_WIN" : "DECKOUT_LOSE"),
            ResultCode.TurnLimit => GetGameText(win ? "MAX_TURN_WIN" : "MAX_TURN_LOSE"),
            _ => win ? GetGameText("OTHER_WIN", own) : GetGameText("OTHER_LOSE", other),
        };
    }

    /// <summary>The line that a card speaks, if it has one.</summary>
    public CardMessage? FindSpeech(UnitParams unit) => Array.Find(SD.sd_CardMessage, row => row.ID == unit.GetCardData().line);

    /// <param name="turn">The turn that begins, counted from 1.</param>
    /// <param name="left">How many turns the side has after this one.</param>
    public async Task PlayTurnChange(Actor side, int turn, int left)
    {
        const string scene = CutsceneName.TurnChange;
        SoundManager.PlaySE(SE.TurnStart);
        var isLast = left <= LAST_TURN;
        CutsceneAnimator.SetObjectVisible(scene, 0, turn != 1);
        var (from, to) = turn == 1 || !isLast ? (turn - 1, turn) : (left + 1, left);
        CutsceneAnimator.SetText(scene, 0, $"{from}");
        CutsceneAnimator.SetText(scene, 1, $"{to}");
        CutsceneAnimator.CutSceneActive(scene, true);
        CutsceneAnimator.SetParameter(scene, "PlayerTurn", side == BattleData.myActor ? 1 : 0);
        CutsceneAnimator.SetParameter(scene, "LastTurn", isLast ? 1 : 0);
        CutsceneAnimator.StartCutscene(scene);
        await Seconds(1.15f);
    }

    /// <summary>Shows a blow on the board, unless it misses.</summary>
    /// <param name="isLong">Whether it is a shot.</param>
    public async Task PlayBoardBattle(UnitValue upA, UnitValue upT, bool isLong)
    {
        if (upT.value.hpDown is not (>= 0 and var damage) || upA.unit is not { } attacker || upT.unit is not { } target)
            return;
        SoundManager.PlayVoice(attacker.GetCardData().ID, VoiceLine.Strike);
        if (isLong)
            SoundManager.PlaySE(SE.Shot);
        SoundManager.PlaySE(attacker.model?.attack_se ?? 0);
        UnitActionController.BoardAttack(attacker);
        EffectsManager.EffectPlay(attacker.model?.effect_unit_trail ?? "", attacker);
        await Seconds(0.5f);
        EffectsManager.EffectPlay(attacker.model?.effect_unit ?? "", target);
        target.UpdateParam(upT.value.units!);
        PlayDamage(upT, damage, isLong, shake: true);
        await Seconds(0.5f);
    }

    public void PlayDamage(UnitValue up, int damage, bool isLong, bool shake)
    {
        if (up.unit is not { } unit)
            return;
        DamageView.CreateDamage(damage, unit, isFromAttack: true);
        SoundManager.PlaySE(SE.Damage);
        if (shake)
            ShakeCamera(damage);
        unit.DamageScale();
        SoundManager.PlaySE(isLong ? SE.ShotHit : SE.MeleeHit);
        UnitActionController.BoardDamage(unit);
    }

    /// <summary>Shakes harder for harder blows, up to a limit.</summary>
    public void ShakeCamera(int power)
    {
        if (power > 0)
            CameraUtil.Shake(Math.Min(power, 5) * 0.1f);
    }

    /// <summary>Moves a card from the deck into a hand.</summary>
    public async Task DrawCard(UnitParams up, Actor side)
    {
        GameLock.SetMask();
        up.SetUnitStatus(UNIT_STATUS.HAND);
        ParticleUI.Play(UIParticle.DRAW_START, up);
        await CanvasCardUI.AddUnit(up, side, up.GetCardData().rarity);
        up.ViewParams(true);
        GameLock.ReleaseMask();
    }

    /// <summary>Shows a card being played: a unit lands on its cell, a treasure only appears.</summary>
    public async Task UnitSummon(UnitParams up, Position cell, Actor side)
    {
        up.SetUnitStatus(UNIT_STATUS.NONE);
        up.previousPos = cell;
        if (!up.IsSpell)
        {
            UnitSpawnController.SetUnitPosition(up, cell);
            UnitSpawnController.SetUnitFoward(up, up.Owner);
        }
        up.ViewParams(false);
        await CanvasCardUI.RemoveUnit(up, side);
        if (!up.IsSpell)
        {
            if (!up.IsHiddenEnemy)
                ParticleBoard.Play(GetSummonParticle(up.GetCardData().rarity), up, 3);
            await Seconds(CanvasCardUI.UnitSetWaitTime);
            ShakeCamera(1);
            if (!up.IsHiddenEnemy)
            {
                up.ViewModel(true);
                SoundManager.PlayVoice(up.GetCardData().ID, VoiceLine.SummonOrTurnStart);
            }
            up.SetUnitStatus(UNIT_STATUS.FIELD);
        }
        BattleField.ClearField(TileLayerLevel.ActionUnit);
    }

    /// <summary>Lets a unit fall. Its figure stays a moment longer than this task runs.</summary>
    public async Task UnitDestroy(Actor side, UnitParams unit)
    {
        _ = Run(() => PlayDestroy(unit));
        ParticleBoard.Play(BoardParticle.UNIT_DESTROY, unit, 3);
        var emoteId = side == BattleData.enemyActor ? "Emo_6" : Stage.Random.Next(100) < 50 ? "Emo_3" : "Emo_7";
        // Leaders don't mourn themselves.
        if (unit != GameManager.GetLeader(BattleData.enemyActor))
            EmotionManager.CPUEmotion(BattleData.enemyActor, emoteId, "", 0);
        SoundManager.PlayVoice(unit.GetCardData().ID, VoiceLine.Death);
        await Seconds(0.33f);
        unit.SetUnitStatus(UNIT_STATUS.DESTROY);
        BattleField.ClearField(TileLayerLevel.ActionUnit);
    }

    async Task PlayDestroy(UnitParams unit)
    {
        unit.IsDying = true;
        UnitActionController.BoardDeath(unit);
        await Seconds(0.5f);
        SoundManager.PlaySE(SE.UnitDeath);
        await Seconds(1);
        unit.IsDying = false;
        // An ability may have returned it to the board meanwhile.
        if (unit.GetUnitStatus() != UNIT_STATUS.FIELD)
            unit.ViewModel(false);
    }

    static string GetBannerName(bool win) => win ? "94900_win" : "94900_lose";

    static BoardParticle GetSummonParticle(int rarity) => rarity switch
    {
        2 => BoardParticle.SUMMON_RARITY_R,
        3 => BoardParticle.SUMMON_RARITY_SR,
        4 => BoardParticle.SUMMON_RARITY_SSR,
        _ => BoardParticle.SUMMON_RARITY_N,
    };
}
