namespace Morvesk;

/// <summary>One of the two units in a forecast fight. They face each other.</summary>
sealed class ForecastPlaque : BattlePart
{
    const float Width = 318, Height = 144, FaceSize = 112, IconSize = 30;

    /// <summary>Width for text beside the face.</summary>
    const float TextWidth = Width - FaceSize - 34;

    readonly float home;
    readonly Image face, attackType, type;
    readonly Text name, orderText;
    readonly StatPlate atk, hp;
    readonly Node stateContent;
    readonly List<Image> stateList = [];

    /// <param name="isAttacker">Whether it is the attacker, on the left.</param>
    public ForecastPlaque(Node parent, bool isAttacker) : base(parent.Box(Width, Height, isAttacker ? "Attacker" : "Target"))
    {
        var side = isAttacker ? -1 : 1;
        home = side * (Width / 2 - 7);
        Node.Position = new(home, 482);
        var board = Node.Panel("panel-lacquer", Ground.Kind.Lacquer);
        face = board.Picture(FaceSize, FaceSize);
        face.Node.Position = new(side * (Width - FaceSize - 14) / 2, 11);
        (atk, hp) = (CreatePlate("stat-attack", -30), CreatePlate("stat-health", 30));

        var lines = board.Column(gap: 2);
        lines.At(isAttacker ? Anchor.Left : Anchor.Right, -side * (FaceSize + 18), 4);
        lines.Get<Column>()!.Align = new(isAttacker ? 0 : 1, 0.5f);
        name = lines.Label("", 22).FitWidth(TextWidth);
        name.Node.Pivot = new(isAttacker ? 0 : 1, 0.5f);
        var order = lines.Row(4);
        attackType = order.Picture(46, 46);
        attackType.Node.Name = "AttackType";
        orderText = order.Label("", 32);
        orderText.Outline = new(Colours.Ink, 4);
        stateContent = lines.Row(2);
        type = stateContent.Picture(IconSize, IconSize);

        StatPlate CreatePlate(string picture, float x) => new(face.Node, picture, 46) { Position = new(x, -45) };
    }

    public void Show(UnitParams unit)
    {
        var (card, record) = (unit.GetCardData(), unit.ShownRecord);
        face.Show(card.AssetBundleThumb(), card.AssetFace(record.owner == BattleData.myActor));
        type.Show("", $"icon-{card.GetSoldierTypeIconName()}@{IconSize:0}");
        name.Value = card.name;
        atk.Show(record.ATK(), record.maxatk);
        hp.Show(record.HP(), record.maxhp);

        var states = record.states.Where(state => state.contents.visible == 1).ToArray();
        while (stateList.Count < states.Length)
            stateList.Add(stateContent.Picture(IconSize, IconSize));
        // If there are many states, their icons overlap.
        stateContent.Get<Row>()!.Spacing = Math.Min(2, (TextWidth - IconSize) / Math.Max(1, states.Length) - IconSize);
        for (var i = 0; i < stateList.Count; i++)
        {
            stateList[i].Node.Active = i < states.Length;
            if (i < states.Length)
                stateList[i].Show(states[i].contents.AssetBundleStateIcon(), states[i].contents.icon);
        }
    }

    /// <param name="isRanged">None for a unit that does not attack.</param>
    public void SetAttack(bool? isRanged)
    {
        attackType.Node.Active = isRanged is not null;
        if (isRanged is { } shot)
            attackType.Show("", shot ? "icon-archer@44" : "icon-attack@44");
    }

    /// <param name="text">When it strikes; empty if that makes no difference.</param>
    public void SetOrder(string text, Color colour)
    {
        (orderText.Value, orderText.Tint) = (text, colour);
        orderText.Node.Active = text.Length > 0;
    }

    /// <summary>Slides in from its side.</summary>
    public void SlideIn(float seconds)
    {
        Node.Position = Node.Position with { X = home * 1.2f };
        _ = Node.MoveX(home, seconds, Ease.OutCubic);
    }
}
