namespace Morvesk;

sealed class ParticleBoard : BattlePart, IParticleBoard
{
    public ParticleBoard(Node node) : base(node)
    {
        Stage.Put<IParticleBoard>(this);
        Stage.Put(this);
    }

    public void Play(BoardParticle kind, UnitParams unit, float seconds) =>
        CameraUtil.Play(kind == BoardParticle.UNIT_DESTROY ? "fall" : $"landing-{(int)kind + 1}", unit.Figure().Node.WorldPosition, seconds);
}
