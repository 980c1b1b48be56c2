using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The lines that leaders say to each other.</summary>
public interface IEmotionManager
{
    void Play(int leaderid, string textid, Actor side, int voiceid, string name);

    /// <summary>Lets the computer's leader comment on an event, but not every time.</summary>
    void CPUEmotion(Actor side, string textid, string name, params int[] voices);

    /// <summary>Lets this side's leader remark on it if nothing happens for long.</summary>
    void WaitEmotion(Actor side);

    void ResetWaitEmotion();

    /// <summary>Sets whether the player can open the emotes.</summary>
    void EmotionActive(bool on);
}
