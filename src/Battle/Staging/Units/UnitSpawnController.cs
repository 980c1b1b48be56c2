using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Makes cards and figures, and puts figures onto the board.</summary>
sealed class UnitSpawnController : BattlePart, IUnitSpawnController
{
    /// <summary>Feet stand so much nearer to the player than the middle of the cell.</summary>
    const float FootShift = 0.28f;

    public UnitSpawnController(Node node) : base(node)
    {
        Stage.Put<IUnitSpawnController>(this);
        Stage.Put(this);
    }

    public async Task<IUnitView?> CreateUnitAsync(UnitParams unit)
    {
        var view = new UnitView(CanvasCardUI.Node, unit, CameraUtil.World);
        await view.Load();
        return view;
    }

    public void SetUnitPosition(UnitParams unit, Position cell) => unit.Figure().StandOn(PlaceOn(cell));

    /// <summary>A puppet faces the player; its side tells whether it looks to the right.</summary>
    public float SetUnitFoward(UnitParams unit, Actor side) => unit.Figure().Look(right: side == BattleData.myActor);

    /// <summary>Where the feet of a unit on this cell stand.</summary>
    public Vector3 PlaceOn(Position cell) => BattleField.GetBattleFiledPosition(cell) - new Vector3(0, 0, FootShift);
}
