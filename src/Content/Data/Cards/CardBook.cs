using Morvesk.Content.Data.Collection;
using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.Cards;

/// <summary>All cards, and their conversion to records.</summary>
static class CardBook
{
    public static readonly IReadOnlyList<CardDraft> All =
    [
        .. With(Chu.Cards, card => card.Realm = Realm.Chu),
        .. With(Han.Cards, card => card.Realm = Realm.Han),
        .. With(Qin.Cards, card => card.Realm = Realm.Qin),
        .. With(Wei.Cards, card => card.Realm = Realm.Wei),
        .. Wanderers.Cards,
        .. Treasures.Cards,
        .. With([.. Tokens.Cards, .. Commanders.Cards, .. Bystanders.Cards], card => card.IsToken = true),
    ];

    /// <exception cref="ArgumentException">No clan has such a leader.</exception>
    public static int IdOfLeader(string name) =>
        All.FirstOrDefault(card => card.Troop == Soldier.Leader && !card.IsToken && card.Name == name)?.Id
        ?? throw new ArgumentException($"There is no leader {name}.", nameof(name));

    public static void Fill(DATAPOOL pool)
    {
        var press = new Press();
        pool.sd_Card = [.. All.Select(card => ToRecord(card, press.Print(card)))];
        pool.sd_Formation = [.. Formations.All.SelectMany(press.Print)];
        pool.sd_FormationPos = [.. Formations.All.Select(formation => new FormationPos
        {
            ID = formation.Number * 10, fposID = formation.Number * 10,
            pos = [.. formation.Cells.Select(cell => new FormationPos_pos { x = cell.X, y = cell.Y })],
        })];
        press.Fill(pool);
    }

    static CardDraft[] With(CardDraft[] cards, Action<CardDraft> mark)
    {
        Array.ForEach(cards, mark);
        return cards;
    }

    static Card ToRecord(CardDraft card, int[] abilities)
    {
        var (isLeader, isTreasure) = (card.Troop == Soldier.Leader, card.Troop == Soldier.Treasure);
        var isPerson = isLeader || card.Group > 0 && !isTreasure;
        var isCollected = !isLeader && !card.IsToken;
        return new()
        {
            ID = card.Id, attribute = card.Troop, type = isTreasure ? 2 : 1, rarity = (int)card.Grade,
            name = card.Name, name_eng = card.Name, name_ch = card.Chinese, name_yomi = card.Reading,
            flavortext = card.Story, flavortext_eng = card.Story,
            belonging = (int)card.Realm, affiliation_army = (int)card.Realm, sex = card.IsWoman ? 2 : 1,
            cost = card.Cost, atk = card.Attack, hp = card.Health, ev = card.Cost * 2,
            ability = abilities, formation = [.. card.Formations.Select(formation => formation.Number * 10)],
            same_unit = card.Group, houmotsu_lv = card.Level, sub_general = card.IsAdjutant ? 1 : 0,
            deck_limit = isCollected ? CopiesOf(card) : 0, pack = isCollected ? 1 : 0, get_item = (int)SourceOf(card),
            point_sell = Rarities.SellPrice(card.Grade), point_create = Rarities.SellPrice(card.Grade) * 4,
            gra_id = card.Id, illust_id = card.IsToken ? 0 : card.Id, image_direction = 1, version = 1, homeview = isPerson ? 1 : 0,
            line = Speeches.IdOf(card), voice = isPerson ? card.Id : 0,
            bushou_id = isTreasure ? 0 : card.Id, zouhyou_id = isTreasure ? 0 : card.Troop,
        };
    }

    static int CopiesOf(CardDraft card) => (card.Troop, card.Grade) switch
    {
        (Soldier.Treasure, _) => 2,
        (_, Grade.Epic) => 1,
        (_, Grade.Rare) => 2,
        _ => 3,
    };

    static Source SourceOf(CardDraft card) =>
        card.IsToken ? Source.None : card.Troop == Soldier.Leader ? Source.Gift : card.Level > 1 ? Source.Mixing : Source.Packs;

    /// <summary>How to get a card, as shown in the card book.</summary>
    enum Source
    {
        None,
        Packs,
        Mixing,
        Gift,
    }
}
