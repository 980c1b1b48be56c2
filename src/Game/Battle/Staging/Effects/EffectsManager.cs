using staticdata;

namespace Morvesk;

sealed class EffectsManager : BattlePart, IEffectsManager
{
    public EffectsManager(Node node) : base(node)
    {
        Stage.Put<IEffectsManager>(this);
        Stage.Put(this);
    }

    public Task LoadEffect(Model model) => Task.CompletedTask;

    public void EffectPlay(string id, UnitParams unit, float ahead = 0)
    {
    }
}
