namespace Morvesk;

/// <summary>Who fights on a side, with the health left. Lost health turns pale before it goes.</summary>
sealed class Plaque : GameComponent
{
    const float Width = 584, Height = 100, BarWidth = 400;

    readonly Image face, lost, remaining;
    readonly Text name, health;
    readonly Node heart;
    readonly bool isOwn;
    int maxHealth;

    /// <param name="isOwn">Whether it is the player's, whose face looks right.</param>
    public Plaque(Node parent, bool isOwn, float y) : base(new(isOwn ? "PlaqueOwn" : "PlaqueOther", parent) { Size = new(Width, Height), Position = new(0, y) })
    {
        this.isOwn = isOwn;
        var (side, fill) = isOwn ? (1, Fill.FromLeft) : (-1, Fill.FromRight);
        var board = Node.Panel(isOwn ? "panel-red" : "panel-blue", Ground.Kind.Lacquer);
        name = board.Label("", 31).Aligned(isOwn ? TextAlign.Left : TextAlign.Right).FitWidth(BarWidth - 40);
        (name.Node.Pivot, name.Node.Position) = (new(isOwn ? 0 : 1, 0.5f), new(side * -170, 20));
        var groove = board.Picture("gauge", BarWidth, 24).Node;
        groove.Position = new(side * 18, -13);
        (lost, remaining) = (groove.Picture("gauge-gold", BarWidth, 24), groove.Picture("gauge-red", BarWidth, 24));
        (lost.Fill, remaining.Fill) = (fill, fill);
        heart = board.Picture("stat-health", 84, 84).Node;
        heart.Position = new(side * 238, -4);
        health = heart.Label("", 42);
        health.Node.Position = new(0, 2);
        face = Node.Picture(118, 118);
        face.Node.Position = new(side * -236, 0);
    }

    /// <param name="now">The health at the start.</param>
    public void Show(UnitParams unit, int now)
    {
        var card = unit.GetCardData();
        name.Value = card.name;
        _ = face.Load(card.AssetBundleThumb(), card.AssetFace(isOwn));
        maxHealth = Math.Max(card.hp, now);
        health.Value = $"{now}";
        lost.FillAmount = remaining.FillAmount = GetFraction(now);
    }

    public void SetHealth(int now)
    {
        health.Value = $"{now}";
        heart.Scale = new(1.5f);
        _ = heart.ScaleTo(1, 0.35f, Ease.OutBack);
        remaining.FillAmount = GetFraction(now);
        _ = this.Sequence().Pause(0.25f).Then(lost.FillTo(GetFraction(now), 0.3f));
        _ = Node.Shake(6, 0.3f);
    }

    float GetFraction(int now) => Math.Clamp(now / (float)Math.Max(maxHealth, 1), 0, 1);
}
