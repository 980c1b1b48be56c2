using System.Numerics;

namespace Morvesk;

/// <summary>A leader's face in the ring of its side, with the remaining health. It flinches at every loss.</summary>
sealed class LeaderFace : BattlePart
{
    readonly Image face;
    readonly Node heart;
    readonly Text health;
    UnitParams? leader;
    int shownHealth;

    public LeaderFace(Node parent, string name, float size, Vector2 position) : base(new(name, parent) { Size = new(size), Position = position })
    {
        face = new Image(Node);
        heart = Node.Picture("stat-health", 68, 68).Node;
        heart.Position = new(size * 0.4f, -size * 0.32f);
        health = heart.Label("", 34);
        health.Node.Position = new(0, 1);
    }

    public void SetLeader(UnitParams unit)
    {
        leader = unit;
        var card = unit.GetCardData();
        face.Show(card.AssetBundleThumb(), card.AssetFace(unit.Owner == BattleData.myActor));
        ShowHealth(unit.NowHP);
    }

    protected override void OnUpdate()
    {
        if (leader is not { NowHP: var now } || now == shownHealth)
            return;
        if (now < shownHealth)
            Flinch();
        ShowHealth(now);
    }

    void ShowHealth(int value) => health.Value = $"{shownHealth = value}";

    void Flinch()
    {
        _ = face.Node.Shake(7, 0.35f);
        heart.Scale = new(1.5f);
        _ = heart.ScaleTo(1, 0.35f, Ease.OutBack);
    }
}
