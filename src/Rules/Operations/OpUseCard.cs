namespace QaGameLib.BattleCore;

public sealed class OpUseCard : OpBase
{
    public int u; // the card
    public Position p = Position.Default; // the destination; none for a treasure
    public AbilityTargets? tgs = new();

    public OpUseCard() : base(OP_TYPE.USE_CARD)
    {
    }

    public OpUseCard(int uid, Position? cell, AbilityTargets? targets) : this()
    {
        u = uid;
        p = cell ?? Position.Default;
        tgs = targets;
    }

    public override bool Excute()
    {
        if (data.FindCard(u) is not { } card || !CanCommand(card) || card.CheckUseCard() != Playability.Playable)
            return false;
        if (card.IsSpell())
            p = Position.Default;
        else if (!data.currentPlayer.PutSpaces().Contains(p))
            return false;
        if (tgs != null && card.abilities.FirstOrDefault(ability => ability.sd.ID == tgs.id)?.IsValidTarget(tgs) == false)
            return false;
        data.currentPlayer.lastUseCard = card;
        card.Use(p, tgs);
        data.currentPlayer.useCard++;
        return true;
    }

    public override string ToString() => this.ToStringReflection();
}
