using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>Upgrades treasures by using up others of the same kind.</summary>
static class Treasures
{
    const int FullChance = 10000;
    const int MaxCopies = 10; // per material

    public static Answer AttemptUpgrade(Call call, MixCardParam param)
    {
        var owned = call.Player.Cards;
        if (FindTreasure(call, param.base_card_id) is not { } treasure || owned.Count(treasure.ID) == 0 || FindUpgrade(call, treasure) is not { } next
            || param.cards is [] || param.cards.DistinctBy(material => material.card_id).Count() < param.cards.Length)
            throw new Refusal(ErrorCode.Card);

        owned.Remove(treasure.ID, 1); // taken out first, so that it can't be its own material
        var chance = 0;
        foreach (var material in param.cards)
        {
            if (FindTreasure(call, material.card_id) is not { } spent || spent.same_unit != treasure.same_unit || spent.houmotsu_lv > treasure.houmotsu_lv
                || owned.IsProtected(spent.ID) || material.card_num > MaxCopies)
                throw new Refusal(ErrorCode.Card);

            owned.Remove(spent.ID, material.card_num);
            chance += GetChance(call, treasure, spent) * material.card_num;
        }

        var success = Random.Shared.Next(FullChance) < chance;
        var result = success ? next : treasure;
        owned.Add(result.ID, 1);
        return new Answer { [nameof(DATAPOOL.card_mix)] = new card_mix { success = success ? 1 : 0, new_id = result.ID } }
            .WithPlayer(call).WithChangedCards(call);
    }

    static Card? FindTreasure(Call call, int id) => call.Data.FindCard(id) is { attribute: SoldierKind.Treasure } card ? card : null;

    static Card? FindUpgrade(Call call, Card treasure) =>
        Array.Find(call.Data.sd_Card, card => card.same_unit == treasure.same_unit && card.houmotsu_lv == treasure.houmotsu_lv + 1);

    /// <summary>How much one copy adds to the chance of success, in ten-thousandths.</summary>
    static int GetChance(Call call, Card treasure, Card material) =>
        Array.Find(call.Data.sd_HoumotsuLot, row => row.ID == treasure.houmotsu_lv)?.mix_lot.ElementAtOrDefault(material.houmotsu_lv) ?? 0;
}
