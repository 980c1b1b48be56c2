using Morvesk.Content.Data.Collection;
using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.Cards;

/// <summary>All cards, and their conversion to records.</summary>
static class CardBook
{
    public static readonly IReadOnlyList<CardDraft> All =
    [
        .. Configure(Chu.Cards, card => card.Clan = ClanId.Chu),
        .. Configure(Han.Cards, card => card.Clan = ClanId.Han),
        .. Configure(Qin.Cards, card => card.Clan = ClanId.Qin),
        .. Configure(Wei.Cards, card => card.Clan = ClanId.Wei),
        .. Wanderers.Cards,
        .. Treasures.Cards,
        .. Configure([.. Tokens.Cards, .. NpcLeaders.Cards, .. Noncombatants.Cards], card => card.IsUnobtainable = true),
    ];

    /// <exception cref="ArgumentException">No clan has such a leader.</exception>
    public static int GetLeaderId(string name) =>
        All.FirstOrDefault(card => card.Troop == SoldierKind.Leader && !card.IsUnobtainable && card.Name == name)?.Id
        ?? throw new ArgumentException($"There is no leader {name}.", nameof(name));

    public static void Fill(DATAPOOL pool)
    {
        var converter = new AbilityConverter();
        pool.sd_Card = [.. All.Select(card => ToRecord(card, converter.AddAbilities(card)))];
        pool.sd_Formation = [.. Formations.All.SelectMany(converter.ConvertFormation)];
        pool.sd_FormationPos = [.. Formations.All.Select(formation => new FormationPos
        {
            ID = formation.Number * 10, fposID = formation.Number * 10,
            pos = [.. formation.Cells.Select(cell => new FormationPos_pos { x = cell.X, y = cell.Y })],
        })];
        converter.Fill(pool);
    }

    static CardDraft[] Configure(CardDraft[] cards, Action<CardDraft> configure)
    {
        Array.ForEach(cards, configure);
        return cards;
    }

    static Card ToRecord(CardDraft card, int[] abilities)
    {
        var (isLeader, isTreasure) = (card.Troop == SoldierKind.Leader, card.Troop == SoldierKind.Treasure);
        var isPerson = isLeader || card.Group > 0 && !isTreasure;
        var isCollectible = !isLeader && !card.IsUnobtainable;
        return new()
        {
            ID = card.Id, attribute = card.Troop, type = isTreasure ? 2 : 1, rarity = (int)card.Rarity,
            name = card.Name, name_eng = card.Name, name_ch = card.ChineseName, name_yomi = card.Pinyin,
            flavortext = card.Story, flavortext_eng = card.Story,
            belonging = (int)card.Clan, affiliation_army = (int)card.Clan, sex = card.IsWoman ? 2 : 1,
            cost = card.Cost, atk = card.Attack, hp = card.Health, ev = card.Cost * 2,
            ability = abilities, formation = [.. card.Formations.Select(formation => formation.Number * 10)],
            same_unit = card.Group, houmotsu_lv = card.TreasureLevel, sub_general = card.IsAdjutant ? 1 : 0,
            deck_limit = isCollectible ? GetMaxCopies(card) : 0, pack = isCollectible ? 1 : 0, get_item = (int)GetSource(card),
            point_sell = Rarities.GetSellPrice(card.Rarity), point_create = Rarities.GetSellPrice(card.Rarity) * 4,
            gra_id = card.Id, illust_id = card.IsUnobtainable ? 0 : card.Id, image_direction = 1, version = 1, homeview = isPerson ? 1 : 0,
            line = Speeches.GetId(card), voice = isPerson ? card.Id : 0,
            bushou_id = isTreasure ? 0 : card.Id, zouhyou_id = isTreasure ? 0 : card.Troop,
        };
    }

    static int GetMaxCopies(CardDraft card) => (card.Troop, card.Rarity) switch
    {
        (SoldierKind.Treasure, _) => 2,
        (_, CardRarity.Epic) => 1,
        (_, CardRarity.Rare) => 2,
        _ => 3,
    };

    static Source GetSource(CardDraft card) =>
        card.IsUnobtainable ? Source.None : card.Troop == SoldierKind.Leader ? Source.Gift : card.TreasureLevel > 1 ? Source.Mixing : Source.Packs;

    /// <summary>How to get a card, as shown in the card book.</summary>
    enum Source
    {
        None,
        Packs,
        Mixing,
        Gift,
    }
}
