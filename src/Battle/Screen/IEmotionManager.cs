using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>What leaders say to each other.</summary>
public interface IEmotionManager
{
    void Play(int leaderid, string textid, Actor side, int voiceid, string name);

    /// <summary>The computer's leader may say something about what has happened.</summary>
    void CPUEmotion(Actor side, string textid, string name, params int[] voices);

    /// <summary>If nothing happens for long, the leader of this side says so.</summary>
    void WaitEmotion(Actor side);

    void ResetWaitEmotion();

    /// <summary>Whether the player can open the emotes.</summary>
    void EmotionActive(bool on);
}
