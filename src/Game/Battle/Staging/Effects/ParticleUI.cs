namespace Morvesk;

sealed class ParticleUI : BattlePart, IParticleUI
{
    public ParticleUI(Node node) : base(node)
    {
        Stage.Put<IParticleUI>(this);
        Stage.Put(this);
    }

    public void Play(UIParticle kind, UnitParams unit)
    {
    }
}
