using System.Numerics;

namespace Morvesk;

/// <summary>A puppet on its stand. It always faces the player.</summary>
sealed class UnitFigure : GameComponent
{
    /// <summary>One unit of a figure, in units of the board.</summary>
    const float UnitSize = 0.275f / 119 * BattleField.CellSize;

    const float TintShare = 0.4f;

    readonly UnitParams unit;
    readonly Puppet puppet;
    readonly Breath breath;

    public UnitFigure(Node world, UnitParams unit) : base(new Node($"Figure_{unit.GetUID()}", world) { Active = false })
    {
        this.unit = unit;
        _ = new Upright(Node);
        puppet = new Puppet(new Node("Puppet", Node) { Scale = new(UnitSize) });
        breath = new Breath(puppet);
    }

    public string Stance { set => breath.Stance = value; }

    public Task Load() => unit.model is { } model ? puppet.Load(model.AssetBundle(), model.player_unit) : Task.CompletedTask;

    /// <summary>Turns like paper on its rod.</summary>
    public void Look(bool right) => puppet.Node.Scale = new(right ? UnitSize : -UnitSize, UnitSize, UnitSize);

    /// <summary>Tints the hide a little, so that it stays bright before the lamp.</summary>
    public void ChangeColor(Color colour) => puppet.Recolor(Color.Mix(Color.White, colour, TintShare), 0.5f);
}
