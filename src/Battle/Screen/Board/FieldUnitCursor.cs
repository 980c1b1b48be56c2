using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// The markers below the units: stands, which show the owner and shine while the unit can act, and brackets around the selected cells.
/// </summary>
sealed class FieldUnitCursor : BattlePart, IFieldUnitCursor
{
    /// <summary>Size of the brackets' picture, in board units.</summary>
    const float BracketSize = 2.4f;

    /// <summary>Size of a stand's picture, and where the feet are in it.</summary>
    static readonly Vector2 StandSize = new(2, 1.46f), Feet = new(0.5f, 0.514f);

    readonly Dictionary<UnitParams, Stand> stands = [];
    readonly List<Image> selectCursorList = [];
    readonly Node markers;
    bool isDimmed;

    public FieldUnitCursor(Node node) : base(node)
    {
        Stage.Register<IFieldUnitCursor>(this);
        Stage.Register(this);
        markers = new("Rings", CameraUtil.World);
        Enabled = false;
    }

    /// <summary>Shows a stand below every unit on the board from now on.</summary>
    public void Initialize() => Enabled = true;

    /// <summary>Removes the brackets of the last command. An open panel adds its own again.</summary>
    public void SetFieldCursor()
    {
        ActiveSelectCursor(false);
        isDimmed = TargetUI.TapActive;
    }

    /// <summary>Dims the stands while the player is asked for something else.</summary>
    public void FieldCursorDisable() => isDimmed = true;

    /// <summary>The stand of a visible unit.</summary>
    public Node? FindStand(UnitParams unit) => stands.GetValueOrDefault(unit)?.Node;

    public bool IsStandHighlighted(UnitParams unit) =>
        stands.GetValueOrDefault(unit) is { Node.ActiveInTree: true } stand && stand.IsShowing(GetPictureName(unit, isHighlighted: true));

    public void SetSelectCursor(int index, Position cell)
    {
        while (selectCursorList.Count <= index)
            selectCursorList.Add(CreateBrackets());
        var node = selectCursorList[index].Node;
        node.WorldPosition = BattleField.GetBattleFiledPosition(cell);
        node.Active = true;
    }

    public void ActiveSelectCursor(bool active)
    {
        foreach (var cursor in selectCursorList)
            cursor.Node.Active = active;
    }

    protected override void OnLateUpdate()
    {
        UpdateStands(GameManager.GetMyParams());
        UpdateStands(GameManager.GetEnemyParams());
    }

    /// <summary>Keeps the stands below visible figures. They disappear with the numbers: a fallen unit may lie where the next one stands.</summary>
    void UpdateStands(PlayerParams side)
    {
        foreach (var unit in side.unitparams)
        {
            var isVisible = unit is { IsModelVisible: true, IsOnBoard: true } && !unit.ShownRecord.Hukuhei();
            if (!stands.TryGetValue(unit, out var stand))
            {
                if (!isVisible)
                    continue;
                stands[unit] = stand = new(markers, unit);
            }
            stand.Node.Active = isVisible;
            if (!isVisible)
                continue;
            stand.Show(GetPictureName(unit, isHighlighted: !isDimmed && CanAct(unit)));
            stand.Follow();
        }
    }

    bool CanAct(UnitParams unit) => BattleData.isTurnEnd && unit.Owner == BattleData.turnPlayer && !unit.GetFinishAction();

    string GetPictureName(UnitParams unit, bool isHighlighted) => (unit.Owner == BattleData.myActor, isHighlighted) switch
    {
        (true, true) => "ring-own",
        (true, false) => "ring-own-done",
        (false, true) => "ring-other",
        _ => "ring-other-done",
    };

    Image CreateBrackets()
    {
        var node = new Node("Chosen", markers) { Size = new(BracketSize), Rotation = new(90, 0, 0) };
        _ = new DoScale(node) { sizeS = 1, sizeT = 0.94f, looptime = 0.5f, pingpong = true };
        return new Image(node) { TakesInput = false }.Show("", "mark-chosen");
    }

    /// <summary>The stand at a figure's feet.</summary>
    sealed class Stand
    {
        readonly UnitParams unit;
        readonly Image image;
        string shown = "";

        public Stand(Node parent, UnitParams unit)
        {
            this.unit = unit;
            image = new(new Node("Stand", parent) { Size = StandSize, Pivot = Feet, Rotation = new(90, 0, 0) }) { TakesInput = false };
        }

        public Node Node => image.Node;

        public void Show(string picture)
        {
            if (picture != shown)
                image.Show("", shown = picture);
        }

        public bool IsShowing(string picture) => shown == picture;

        public void Follow() => Node.WorldPosition = unit.GetFigure().Node.WorldPosition with { Y = 0 };
    }
}
