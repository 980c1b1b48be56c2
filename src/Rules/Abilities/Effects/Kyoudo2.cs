namespace QaGameLib.BattleCore;

/// <summary>Puts a card on every free cell around the user.</summary>
sealed class Kyoudo2 : EffectBase
{
    public override void Excute()
    {
        // Each cell is checked just before use, because the cards placed before may have changed the board.
        foreach (var cell in GetVisiblyFreeCells(master.Pattern(target.targetdata.posID)))
        {
            if (!data.board.IsMovePosition(cell, user))
                continue;
            var card = data.CreateCard(Value(0), user.owner);
            own.RandomPutBoard(card, [cell]);
            card.Bounce();
        }
    }

    public override IEnumerable<IStaticData> Dependency() => Cards(Value(0));
}
