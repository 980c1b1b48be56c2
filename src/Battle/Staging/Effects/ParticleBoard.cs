namespace Morvesk;

sealed class ParticleBoard : BattlePart, IParticleBoard
{
    public ParticleBoard(Node node) : base(node)
    {
        Stage.Register<IParticleBoard>(this);
        Stage.Register(this);
    }

    public void Play(BoardParticle kind, UnitParams unit, float seconds) =>
        CameraUtil.Play(kind == BoardParticle.UNIT_DESTROY ? "fall" : $"landing-{(int)kind + 1}", unit.GetFigure().Node.WorldPosition, seconds);
}
