namespace Morvesk;

sealed class ParticlePlayer : BattlePart, IParticlePlayer
{
    public ParticlePlayer(Node node) : base(node)
    {
        Stage.Put<IParticlePlayer>(this);
        Stage.Put(this);
    }

    public void LoadParticle(string name)
    {
    }
}
