using staticdata;

namespace Morvesk;

sealed class EffectsManager : BattlePart, IEffectsManager
{
    const float EffectSeconds = 1;

    Task? pictures;

    public EffectsManager(Node node) : base(node)
    {
        Stage.Register<IEffectsManager>(this);
        Stage.Register(this);
    }

    /// <summary>Loads the few pictures shared by all effects, and keeps them for the whole battle.</summary>
    public Task LoadEffect(Model model) => pictures ??= All(EffectTable.Pictures.Select(picture => Stage.Assets.Load<Sprite>("", picture, owner: this)));

    /// <summary>Projectiles fly where the unit aims, and hits come from there.</summary>
    public void EffectPlay(string id, UnitParams unit)
    {
        var figure = unit.GetFigure();
        var isProjectile = id == unit.model?.effect_unit_trail;
        CameraUtil.Play(id, figure.Node.WorldPosition, EffectSeconds, isProjectile ? figure.AimDirection : -figure.AimDirection);
    }
}
