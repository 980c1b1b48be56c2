using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Creates cards and figures, and places figures on the board.</summary>
sealed class UnitSpawnController : BattlePart, IUnitSpawnController
{
    /// <summary>How much nearer to the player the feet are than the centre of the cell.</summary>
    const float FeetOffset = 0.28f;

    public UnitSpawnController(Node node) : base(node)
    {
        Stage.Register<IUnitSpawnController>(this);
        Stage.Register(this);
    }

    public async Task<IUnitView?> CreateUnitAsync(UnitParams unit)
    {
        var view = new UnitView(CanvasCardUI.Node, unit, CameraUtil.World);
        await view.Load();
        return view;
    }

    public void SetUnitPosition(UnitParams unit, Position cell) => unit.GetFigure().SetPosition(GetFeetPosition(cell));

    /// <summary>Figures face the player; their side decides whether they look right or left.</summary>
    public float SetUnitFoward(UnitParams unit, Actor side) => unit.GetFigure().Turn(right: side == BattleData.myActor);

    /// <summary>The position of a unit's feet on this cell.</summary>
    public Vector3 GetFeetPosition(Position cell) => BattleField.GetBattleFiledPosition(cell) - new Vector3(0, 0, FeetOffset);
}
