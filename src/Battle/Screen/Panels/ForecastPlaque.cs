namespace Morvesk;

/// <summary>One of the two units in a forecast fight. They face each other.</summary>
sealed class ForecastPlaque : BattlePart
{
    const float Width = 318, Height = 144, Face = 112, Sign = 30;

    /// <summary>Width for text beside the face.</summary>
    const float Room = Width - Face - 34;

    readonly float home;
    readonly Image face, attackType, type;
    readonly Text name, attackSpeed;
    readonly StatPlate atk, hp;
    readonly Node stateContent;
    readonly List<Image> stateList = [];

    /// <param name="isActing">Whether it is the attacker, on the left.</param>
    public ForecastPlaque(Node parent, bool isActing) : base(parent.Place(Width, Height, isActing ? "Attacker" : "Target"))
    {
        var side = isActing ? -1 : 1;
        home = side * (Width / 2 - 7);
        Node.Position = new(home, 482);
        var board = Node.Covered("panel-lacquer", Ground.Kind.Lacquer);
        face = board.Picture(Face, Face);
        face.Node.Position = new(side * (Width - Face - 14) / 2, 11);
        (atk, hp) = (Plate("stat-attack", -30), Plate("stat-health", 30));

        var lines = board.Column(gap: 2);
        lines.At(isActing ? Anchor.Left : Anchor.Right, -side * (Face + 18), 4);
        lines.Get<Column>()!.Align = new(isActing ? 0 : 1, 0.5f);
        name = lines.Label("", 22).Within(Room);
        name.Node.Pivot = new(isActing ? 0 : 1, 0.5f);
        var order = lines.Row(4);
        attackType = order.Picture(46, 46);
        attackType.Node.Name = "AttackType";
        attackSpeed = order.Label("", 32);
        attackSpeed.Outline = new(Colours.Ink, 4);
        stateContent = lines.Row(2);
        type = stateContent.Picture(Sign, Sign);

        StatPlate Plate(string picture, float x) => new(face.Node, picture, 46) { Place = new(x, -45) };
    }

    public void Show(UnitParams unit)
    {
        var (card, record) = (unit.GetCardData(), unit.Told);
        face.Show(card.AssetBundleThumb(), card.AssetFace(record.owner == BattleData.myActor));
        type.Show("", $"icon-{card.SoldierSign()}@{Sign:0}");
        name.Value = card.name;
        atk.Show(record.ATK(), record.maxatk);
        hp.Show(record.HP(), record.maxhp);

        var states = record.states.Where(state => state.contents.visible == 1).ToArray();
        while (stateList.Count < states.Length)
            stateList.Add(stateContent.Picture(Sign, Sign));
        // If there are many states, their icons overlap.
        stateContent.Get<Row>()!.Spacing = Math.Min(2, (Room - Sign) / Math.Max(1, states.Length) - Sign);
        for (var i = 0; i < stateList.Count; i++)
        {
            stateList[i].Node.Active = i < states.Length;
            if (i < states.Length)
                stateList[i].Show(states[i].contents.AssetBundleStateIcon(), states[i].contents.icon);
        }
    }

    /// <param name="isShot">None for a unit that does not attack.</param>
    public void SetAttack(bool? isShot)
    {
        attackType.Node.Active = isShot is not null;
        if (isShot is { } shot)
            attackType.Show("", shot ? "icon-archer@44" : "icon-attack@44");
    }

    /// <param name="words">When it strikes; empty if that makes no difference.</param>
    public void SetOrder(string words, Color colour)
    {
        (attackSpeed.Value, attackSpeed.Tint) = (words, colour);
        attackSpeed.Node.Active = words.Length > 0;
    }

    /// <summary>Slides in from its side.</summary>
    public void Enter(float seconds)
    {
        Node.Position = Node.Position with { X = home * 1.2f };
        _ = Node.MoveX(home, seconds, Ease.OutCubic);
    }
}
