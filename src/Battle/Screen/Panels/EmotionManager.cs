using System.Text;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Lets leaders speak: when their player wants it or has been idle for long, and the computer's also by itself. Every line goes
/// through the room, and is shown when it comes back.
/// </summary>
sealed class EmotionManager : BattlePart, IEmotionManager
{
    const float WAIT_EMOTE_TIME = 30, SecondsBetweenEmotes = 1;

    const int SELECT_EMOTE = 30, SELECT_EMOTE_MAX = 100, MaxNameLength = 40;

    Routine? emoteWait;
    double quietUntil;

    public EmotionManager(Node node) : base(node)
    {
        Stage.Register<IEmotionManager>(this);
        Stage.Register(this);
    }

    public void SendEmotion(int leaderID, string emoteTextId, Actor actor, int voiceID, string name) =>
        RoomServiceManager.SendEmotion(leaderID, emoteTextId, (int)actor, voiceID, name);

    /// <summary>A leader's line for a situation; empty if there is none.</summary>
    public string GetText(int leaderid, string textid) =>
        Array.Find(SD.sd_Emotion, row => row.leader_id == leaderid && row.text_id == textid)?.message ?? "";

    public void Play(int leaderid, string textid, Actor side, int voiceid, string name)
    {
        var isOwn = side == BattleData.myActor;
        if (side is not (Actor.PLAYER or Actor.ENEMY) || leaderid != GetLeaderId(side) || GameManager.CheckFinishGame() || GameManager.IsTutorial())
            return;
        if (!isOwn)
        {
            if (!LocalStore.GetEmotion() || Stage.Clock.RealNow < quietUntil)
                return;
            quietUntil = Stage.Clock.RealNow + SecondsBetweenEmotes;
        }
        CanvasBossUI.SetBossMessage(GetText(leaderid, textid), side, Clean(name));
        if (voiceid != 0)
            SoundManager.PlayVoice(leaderid, voiceid);
    }

    public void CPUEmotion(Actor side, string textid, string name, params int[] voices)
    {
        if (BattleSettings.vsmode != BattleSettings.VS_MODE.NPC || side == BattleData.myActor || Stage.Random.Next(SELECT_EMOTE_MAX) >= SELECT_EMOTE)
            return;
        SoundManager.StopVoice();
        SendEmotion(GetLeaderId(side), textid, side, voices.Length < 2 ? voices[0] : voices[Stage.Random.Next(voices.Length)], name);
    }

    public void WaitEmotion(Actor side)
    {
        if (BattleSettings.vsmode != BattleSettings.VS_MODE.NPC && side != BattleData.myActor)
            return;
        ResetWaitEmotion();
        emoteWait = Run(async () =>
        {
            await Seconds(WAIT_EMOTE_TIME);
            SendEmotion(GetLeaderId(side), "Wait_1", side, VoiceLine.Waiting, "");
        });
    }

    public void ResetWaitEmotion() => emoteWait?.Stop();

    public void EmotionActive(bool on) => CanvasBossUI.SetEmotesEnabled(on);

    int GetLeaderId(Actor side) => GameManager.GetLeader(side).GetCardData().ID;

    /// <summary>Other players' devices may send anything.</summary>
    static string Clean(string name) =>
        string.Concat(name.EnumerateRunes().Where(letter => !Rune.IsControl(letter)).Take(MaxNameLength));
}
