namespace QaGameLib.BattleCore;

/// <summary>Checks that leaders for players are complete: they need a clan to be selectable, lines to say, and decks for the computer.</summary>
static class LeaderRules
{
    static readonly int[] Difficulties = [1, 2, 3];

    public static void Check(ValidationContext data)
    {
        foreach (var entry in data.SD.sd_CardAll)
            if (data.Master.Card(entry.cardid) is { attribute: SoldierKind.Leader } card)
                data.Expect(Array.Exists(data.SD.sd_Leader, leader => leader.card_id == card.ID), card, "leads no clan, so nobody can choose it (see Clans)");

        foreach (var leader in data.SD.sd_Leader)
        {
            var line = data.Master.Card(leader.card_id)?.line;
            data.Expect(Array.Exists(data.SD.sd_CardMessage, speech => speech.ID == line && speech.Message_Win is not ""), leader,
                "says nothing after winning or losing: the card needs .Says(…)");
            var decks = data.SD.sd_EnemyDeck.Where(deck => deck.general_card_id == leader.card_id).Select(deck => deck.difficulty);
            data.Expect(!Difficulties.Except(decks).Any(), leader, "needs an easy, an ordinary and a hard deck (see Opponents)");
        }
    }
}
