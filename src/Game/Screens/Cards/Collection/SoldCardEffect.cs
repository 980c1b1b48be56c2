namespace Morvesk;

/// <summary>A sold card turns to light and flies to the counter. Whatever stops the animation also has to remove it.</summary>
sealed class SoldCardEffect : GameComponent
{
    const float DissolveTime = 0.5f, FlightTime = 0.67f, BurstTime = 0.4f;

    readonly Image light;

    public SoldCardEffect(Node layer) : base(layer.Box(0, 0, "Light"))
    {
        light = Node.Picture("glow-lamp", 260, 260);
        (light.Blend, light.Node.Scale) = (Blend.Additive, new(0));
    }

    /// <summary>Turns the card of a tile into light.</summary>
    public async Task DissolveCard(CardInformation tile)
    {
        Node.WorldPosition = tile.GetMainPanel().WorldPosition;
        var ghost = tile.GetMainPanel().CopyLook(Node);
        ghost.MoveToBack();
        var group = ghost.Get<Group>() ?? new Group(ghost);
        tile.GetFadeGroup().Opacity = tile.GetCardParam()?.number.Value > 0 ? 1 : 0;
        await this.Sequence()
            .With(light.Node.ScaleTo(1.1f, DissolveTime, Ease.OutSine))
            .With(ghost.ScaleTo(0.3f, DissolveTime, Ease.InSine))
            .With(group.Fade(0, DissolveTime, Ease.InSine));
        ghost.Destroy();
    }

    public async Task FlyTo(Node counter)
    {
        await this.Sequence().With(Node.MoveWorld(counter.WorldPosition, FlightTime, Ease.InCubic)).With(light.Node.ScaleTo(0.5f, FlightTime, Ease.InCubic));
    }

    /// <summary>Bursts at the counter, also when merit arrives without a flight. Destroys the effect at the end.</summary>
    public async Task Burst(Node counter)
    {
        Node.WorldPosition = counter.WorldPosition;
        await this.Sequence().With(light.Node.ScaleTo(1.6f, BurstTime, Ease.OutCubic)).With(light.Fade(0, BurstTime, Ease.InSine));
        Node.Destroy();
    }
}
