namespace Morvesk;

sealed class ParticleBoard : BattlePart, IParticleBoard
{
    public ParticleBoard(Node node) : base(node)
    {
        Stage.Put<IParticleBoard>(this);
        Stage.Put(this);
    }

    public void Play(BoardParticle kind, UnitParams unit, float seconds)
    {
    }
}
