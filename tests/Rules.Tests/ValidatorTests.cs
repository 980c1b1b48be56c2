using Morvesk.Arena.Scenarios;

namespace Morvesk.Rules.Tests;

public class ValidatorTests
{
    static readonly HashSet<string> KnownProblems = [.. DataValidator.Check(ProvingGround.Build())];

    public static TheoryData<string, Action<DATAPOOL>> Mistakes => new()
    {
        { "BoardObject 0 is the plain ground", pool => pool.sd_BoardObject = pool.sd_BoardObject[1..] },
        { "BoardObject 3 (fence) is a fence that nothing can break", pool => Find(pool.sd_BoardObject, 3).ride = 0 },
        { "FireTable 10 is missing", pool => pool.sd_FireTable = pool.sd_FireTable[..9] },
        { "Ability 7 shares its ID with another row", pool => pool.sd_Ability = [Ability(7, 16), Ability(7, 16)] },
        { "Mission 7 (Win.) shares its ID with \"Fight.\"", pool => pool.sd_Mission = [new() { ID = 7, description = "Win." }, new() { ID = 7, description = "Fight." }] },
        { "Mission 7 (Win.) is for the leaders \"1, 2\"", pool => pool.sd_Mission = [new() { ID = 7, description = "Win.", general_id = "1, 2" }] },
        { "Ability 7 goes round in a circle: 8 names 7 as its next link", pool => pool.sd_Ability = [Ability(7, 16, next: 8), Ability(8, 16, next: 7)] },
        { "Ability 7 names the next link 8, which does not exist", pool => pool.sd_Ability = [Ability(7, 16, next: 8)] },
        { "Ability 7 is replaced (renkan) in a circle", pool => pool.sd_Ability = [Ability(7, 16, renkan: 8), Ability(8, 16, renkan: 7)] },
        { "AbilityEffect 7 is of kind 27, which does not exist", pool => pool.sd_AbilityEffect = [Effect(7, 27)] },
        { "AbilityEffect 7 has 1 values; kind 17 needs 3", pool => pool.sd_AbilityEffect = [Effect(7, 17, 1)] },
        { "AbilityEffect 7 has the value 12345 where kind 21 needs a card", pool => pool.sd_AbilityEffect = [Effect(7, 21, 12345)] },
        { "AbilityEffect 7 has the value 1039 where kind 2 needs a state other than the cover of a fence", pool => pool.sd_AbilityEffect = [Effect(7, 2, StateId.Saku, 1, 99, 10000, 0)] },
        { "AbilityEffect 7 has the value 0 where kind 2 needs a number above 0, or it leaves the unit without health", pool => pool.sd_AbilityEffect = [Effect(7, 2, StateId.HealthToAttack, 1, 99, 10000, 0)] },
        { "AbilityEffect 7 has the value -1 where kind 2 needs a number above 0, since no one would notice", pool => pool.sd_AbilityEffect = [Effect(7, 2, StateId.Recovery, 1, 99, 10000, -1)] },
        { "AbilityEffect 7 has the value -1 where kind 2 needs a number of shots", pool => pool.sd_AbilityEffect = [Effect(7, 2, StateId.ExtraShots, 1, 99, 10000, -1)] },
        { "AbilityEffect 7 can give state 1040", pool => pool.sd_AbilityEffect = [Effect(7, 26, StateId.HealthToAttack)] },
        { "AbilityContents 1002 (Fury) can never be used", pool => Find(pool.sd_AbilityContents, StateId.Hunjin).count = 0 },
        { "AbilityContents 1013 (Paralysis) must end when a unit leaves the board", pool => Find(pool.sd_AbilityContents, StateId.Mahi).out_time = [] },
        { "AbilityContents 1031 (Rain) must not end when a card leaves the board", pool => Find(pool.sd_AbilityContents, 1031).out_time = [-1] },
        { "AbilityTarget 7 has target 23, which would select every card", pool => pool.sd_AbilityTarget = [.. pool.sd_AbilityTarget, new() { ID = 7, target = 23 }] },
        { "needs 11 rows for each side", pool => pool.sd_GameRule = [new() { ID = 1, turn = 1, first = new GameRule_first[11], second = new GameRule_second[10] }] },
        { "Weather 7 has effect 7; weather may only give", pool => (pool.sd_Weather, pool.sd_AbilityEffect) = ([new() { ID = 7, next = 7, trigger = 10, effects = [7] }], [Effect(7, 16, 1)]) },
        { "needs a last rule that always holds", pool => pool.sd_AIPattern = [new() { ID = 7, rule = [new() { type = 1, value = 5 }] }] },
        { "EnemyDeck 7 has 31 cards; it needs 30", pool => pool.sd_EnemyDeck = [new() { ID = 7, general_card_id = 1, deck = new int[31] }] },
        { "EnemyDeck 7 has 4 of card 101; the limit is 3", pool => pool.sd_EnemyDeck = [new() { ID = 7, deck = [101, 101, 101, 101] }] },
        { "ShopGacha 7 holds no cards", pool => (pool.sd_ShopGacha, pool.GachaRateList) = ([new() { ID = 7, shop_item_id = 7 }], [new() { g_id = 7 }]) },
        { "LoginBonus 7 names item 12345 of type 4, which does not exist", pool => pool.sd_LoginBonus = [new() { ID = 7, item_type = [4], item_id = [12345] }] },
    };

    // Abilities that are sound by themselves, on cards where they break the battle.
    public static TheoryData<string, string> Misuses => new()
    {
        { "can hit a leader", "card X spears 1/1\n  CAME_ON 6: 12" },
        { "can hit a leader", "card X spears 1/1\n  CAME_ON 8: 20" },
        { "can hit a leader", "card X spears 1/1\n  CAME_ON 7: 2 guard 1 99 10000 0" },
        { "a leader, to the other side", "effect E 9 0 0\ncard X leader 1/1\n  formation 0,0 3: 9 1 E" },
        { "a leader, to the other side", "effect E 9 0 0\ncard X leader 1/1\n  CAME_ON 1: 9 1 E" },
        { "has no cell then", "card X treasure\n  CAME_ON 99 cells 0,1: 16 1" },
        { "has no cell then", "card X spears 1/1\n  HUKUHEI 3 cells 0,1: 3 1 2 0 0" },
        { "finds no targets", "card X treasure\n  CAME_ON 1: 16 1" },
        { "needs targets in a deck or the trash", "card X spears 1/1\n  CAME_ON 4: 22 1" },
        { "needs targets on the board", "card X spears 1/1\n  CAME_ON 19: 38" },
        { "needs targets on the board", "card X spears 1/1\n  CAME_ON 18: 2 charm 1 99 10000 0" },
        { "needs targets on the board", "card X spears 1/1\n  CAME_ON 12: 16 1" },
        { "changes the target rule of its link", "ability Next CAME_ON 1: 31 0 0\ncard X spears 1/1\n  CAME_ON 13: 22 1; 31 1 Next" },
        { "a treasure, fight a duel", "card X treasure\n  CAME_ON 3: 4 1 0" },
        { "could put a unit on the cell that its own card is about to take", "card X spears 1/1\n  HUKUHEI 3: 14 Spears Spears" },
        { "the player is not asked for one", "card X spears 1/1\n  CAME_ON 3 cells 0,0: 10 1 2 0 1000" },
        { "which the player can only name for trigger 101", "card X spears 1/1\n  DEAD 8: 16 1" },
        { "asks for targets in a later link", "card X spears 1/1\n  CAME_ON 3: 16 1\n  then 8: 16 1" },
        { "two abilities that ask the player", "card X spears 1/1\n  CAME_ON 8: 16 1\n  CAME_ON 9: 37 1 0" },
        { "its turn might never end", "card X archers 1/1\n  ATTACK 1: 2 volley 1 99 10000 1" },
        { "lets the player choose cards", "card X spears 1/1\n  CAME_ON 3: 44 3; 16 1" },
        { "lets the player choose cards", "card X spears 1/1\n  MY_TURN_END 3: 44 3" },
        { "it needs 4", "card X spears 1/1\n  CAME_ON 3 if 1 6 0 1: 25 1 0" },
        { "its trigger has no such unit", "types Horses riders\ncard X spears 1/1\n  DEAD 3 if 3 Horses: 25 1 0" },
    };

    [Theory]
    [MemberData(nameof(Mistakes))]
    public void Names_the_mistake(string problem, Action<DATAPOOL> corrupt)
    {
        var pool = ProvingGround.Build();
        corrupt(pool);
        Assert.Contains(DataValidator.Check(pool), found => found.Contains(problem));
        Assert.DoesNotContain(KnownProblems, found => found.Contains(problem));
    }

    [Theory]
    [MemberData(nameof(Misuses))]
    public void Names_the_card_on_which_an_effect_does_harm(string problem, string card)
    {
        var pool = new Scenario($"{card}\nplayer\n  Leader c6\nenemy\n  Rival c1").Battle.master.ROOT;
        Assert.Contains(DataValidator.Check(pool), found => found.Contains(problem));
    }

    static T Find<T>(T[] rows, int id) where T : IStaticData => rows.First(row => ValidationContext.GetId(row) == id);

    static Ability Ability(int id, int effect, int? next = null, int renkan = 0) =>
        new() { ID = id, next = next ?? id, renkan = renkan, per = 10000, trigger = 101, effects = [effect] };

    static AbilityEffect Effect(int id, int kind, params int[] values) => new() { ID = id, effect = kind, value = values };
}
