namespace QaGameLib.BattleCore;

/// <summary>Deals the opening hands.</summary>
public sealed class OpMariganReady : OpBase
{
    public OpMariganReady() : base(OP_TYPE.MARIGAN_READY)
    {
    }

    public OpMariganReady(string pid) : this() => this.pid = pid;

    public override bool Excute()
    {
        if (data.isMariganStart)
            return false;
        data.isMariganStart = true;
        Deal(Actor.PLAYER, data.rule.first[0].draw);
        Deal(Actor.ENEMY, data.rule.second[0].draw);
        return true;
    }

    void Deal(Actor side, int count) => manager.AddTL(new(TL_Type.MARIGAN_DRAW)
    {
        user = side,
        values = [.. data.players[side].MariganDraw(count).Select(card => new QaValue(card))],
    });
}
