using QaGameLib.BattleCore;

namespace Morvesk;

sealed class EmotionManager : BattlePart, IEmotionManager
{
    public EmotionManager(Node node) : base(node)
    {
        Stage.Put<IEmotionManager>(this);
        Stage.Put(this);
    }

    public void Play(int leaderid, string textid, Actor side, int voiceid, string name)
    {
    }

    public void CPUEmotion(Actor side, string textid, string name, params int[] voices)
    {
    }

    public void WaitEmotion(Actor side)
    {
    }

    public void ResetWaitEmotion()
    {
    }

    public void EmotionActive(bool on)
    {
    }
}
