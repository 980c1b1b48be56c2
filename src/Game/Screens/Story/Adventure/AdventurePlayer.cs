using System.Text.RegularExpressions;

namespace Morvesk;

/// <summary>
/// Plays the rows of a scene one after another: the characters and their lines. A tap completes the line, the next one continues;
/// while characters are still entering, taps do nothing.
/// </summary>
public sealed partial class AdventurePlayer(AdventureStage stage, TipsBaseController tips) : TypeWriter(stage.Line)
{
    const float ShakeTime = 2, ShakeStrength = 30, SlideInterval = 0.3f;

    /// <summary>Auto-play waits this many seconds after a line, plus some for each letter.</summary>
    const float autoMessageSpeed = 2.5f, SecondsPerLetter = 0.07f;

    readonly List<AdvCharaAction> charaObjList = [];
    adventure_data[] rows = [];
    Routine? playing;
    Tween? shaking;
    int rowsPlayed;
    State state;

    enum State { Preparing, Typing, Waiting }

    /// <summary>Whether it was played or skipped to its end. Always false for a scene without lines.</summary>
    public bool AdvCompleteCheck() => rows.Length > 0 && rowsPlayed >= rows.Length;

    /// <summary>Loads the first characters, and creates the slots for all others.</summary>
    public async Task AdvInit()
    {
        rows = DATA.adventure_data ?? [];
        if (rows.Length == 0)
            return;
        foreach (var _ in rows[0].chara_id)
            charaObjList.Insert(0, new(stage.Figures));
        await All(stage.ShowBackdrop(rows[0].background), LoadFigures(rows[0]));
    }

    /// <summary>Plays all rows, then closes the screen.</summary>
    public void AdvPlay() => playing = Run(async () =>
    {
        await stage.FadeIn();
        for (; rowsPlayed < rows.Length; rowsPlayed++)
            await Play(rows[rowsPlayed]);
        await EndADV();
    });

    public void StopTypeWriter() => isStop = true;

    public void StartTypeWriter() => isStop = false;

    /// <summary>Skips to the end.</summary>
    public void AdvForceEnd()
    {
        rowsPlayed = rows.Length;
        playing?.Stop();
        playing = Run(EndADV);
    }

    public void Advance()
    {
        if (state == State.Typing)
            msgEnd = true;
        else if (state == State.Waiting)
            state = State.Preparing;
    }

    /// <summary>Adds a marked word all at once, together with the letter after it.</summary>
    public override Task ITagSkip()
    {
        if (TagGroup().Match(dispMessage, midx) is { Success: true } group)
        {
            message += group.Value;
            midx += group.Length;
        }
        return Task.CompletedTask;
    }

    async Task Play(adventure_data row)
    {
        await StopAdv();
        tips.DisableAllTips();
        await Init();
        if (row.mask_timing == 1)
            await stage.Mask.MaskAction(row);
        await UpdateStage(row);
        stage.ShowSpeaker(row.chara_name, FindSpeaker(row));
        PlaySounds(row);

        stage.Line.Size = row.message_size switch { 0 => 26, 2 => 42, _ => 30 };
        dispMessage = tips.TipsTagAllReplace(TextReplace.MessageReplace(row.message));
        state = State.Typing;
        await MessageTypeWriter();
        state = State.Preparing;
        if (row.mask_timing == 2)
            await stage.Mask.MaskAction(row);
        if (rowsPlayed + 1 < rows.Length)
            _ = Run(() => LoadFigures(rows[rowsPlayed + 1]));
        await NextFrame;
        tips.SetupTipsObject();
        await WaitForTouch();
    }

    async Task UpdateStage(adventure_data row)
    {
        _ = stage.ShowBackdrop(row.background);
        for (var slot = 0; slot < charaObjList.Count; slot++)
            await charaObjList[slot].ImageUpdate(row, slot);
        var slides = this.Sequence();
        for (var slot = 0; slot < charaObjList.Count; slot++)
        {
            if (row.slide[slot] == 0)
                continue;
            charaObjList[slot].SlideAction(row.slide[slot], slides);
            _ = slides.Pause(SlideInterval);
        }
        if (row.shake == 0)
            return;
        shaking?.Finish();
        shaking = stage.Node.Shake(ShakeStrength, ShakeTime, rate: 7, spread: 180);
    }

    AdvCharaAction? FindSpeaker(adventure_data row) =>
        row.lighting.Count(static light => light == 1) == 1 && row.chara_name.Length > 0 ? charaObjList[Array.IndexOf(row.lighting, 1)] : null;

    void PlaySounds(adventure_data row)
    {
        if (row.se != 0)
            SoundManager.PlaySE(row.se);
        if (row.voice_card_id <= 0)
            return;
        SoundManager.StopVoice();
        SoundManager.PlayVoice(row.voice_card_id, row.voice);
    }

    async Task WaitForTouch()
    {
        state = State.Waiting;
        stage.NextButtonView(true);
        var secondsLeft = autoMessageSpeed + SecondsPerLetter * stage.Line.Length;
        var canAutoPlay = TutorialManager.CheckFinish(); // newcomers can't turn auto-play off
        await Until(() =>
        {
            if (canAutoPlay && LocalStore.GetAutoMessage() && !isStop && !tips.IsTipOpen && !Stage.Window.IsMinimised)
                secondsLeft -= Stage.Clock.Delta;
            return state != State.Waiting || secondsLeft <= 0;
        });
        state = State.Preparing;
        stage.NextButtonView(false);
    }

    async Task EndADV()
    {
        state = State.Preparing;
        tips.DisableAllTips();
        await stage.FadeOut();
        SceneManager.RemoveScene(SceneName.SceneAdventure);
    }

    /// <summary>Preloads the figures of the next row while the player reads, since they are large.</summary>
    Task LoadFigures(adventure_data row) => All(Enumerable.Range(0, charaObjList.Count).Select(slot => charaObjList[slot].Preload(AdvCharaAction.GetCardId(row, slot))));

    [GeneratedRegex(@"\G<\w*[^>]*>[^<>]*<[^>]*>")]
    private static partial Regex TagGroup();
}
