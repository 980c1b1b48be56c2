using Morvesk.Content.Data.Cards;
using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.Collection;

/// <summary>The puppets of the cards, what they sound like, and the common soldiers beside them.</summary>
static class Figures
{
    const int LightSword = 2026, HeavySword = 2027, Spear = 2028, Arrow = 2029, Stone = 2034;
    const int Gallop = 2035, March = 2036, Summon = 2037, SummonMighty = 2038;

    static readonly (int Troop, int Kind, string Name, int Attack, int Move, string Hit, string Trail)[] Kinds =
    [
        (Soldier.Leader, 1, "Leader", HeavySword, March, "slash", ""),
        (Soldier.Spears, 2, "Spearman", Spear, March, "pierce", ""),
        (Soldier.Infantry, 1, "Swordsman", LightSword, March, "slash", ""),
        (Soldier.Cavalry, 3, "Rider", HeavySword, Gallop, "slash", "dust"),
        (Soldier.MountedArchers, 4, "Mounted archer", Arrow, Gallop, "arrow", "arrow-trail"),
        (Soldier.Archers, 5, "Archer", Arrow, March, "arrow", "arrow-trail"),
        (Soldier.Engine, 6, "Engineer", Stone, March, "stone", "stone-trail"),
    ];

    /// <summary>How the puppeteer behind the screen speaks them.</summary>
    static readonly string[] Reeds = ["low", "clear", "rough", "dry", "proud", "soft", "cracked", "quick"];

    public static void Fill(DATAPOOL pool)
    {
        var cards = CardBook.All.Where(card => card.Troop != Soldier.Treasure).ToArray();
        pool.sd_Model =
        [
            .. Kinds.Select(kind => Model(kind.Troop, kind.Name, kind.Troop, $"soldier-{kind.Troop}", $"soldier-{kind.Troop}-other")),
            .. cards.Select(card => Model(card.Id, card.Name, card.Troop, $"{card.Id}_board", $"{card.Id}_board", $"{card.Id}_scene")),
        ];
        pool.sd_Voice = [.. cards.Where(card => card.Troop == Soldier.Leader || card.Group > 0).Select(card => Voice(card.Id))];
    }

    /// <param name="own">The small figure of a card, or the common soldier of a type, on the side of whoever looks.</param>
    /// <param name="scene">The figure for close-ups; without one they take the small figure.</param>
    static Model Model(int id, string name, int troop, string own, string other, string scene = "")
    {
        var kind = Kinds.First(kind => kind.Troop == troop);
        return new()
        {
            ID = id, name = name, player_unit = own, enemy_unit = other, scene_player = scene, scene_enemy = scene, scale = 100, ver = 1,
            type = kind.Kind, attack_type = troop is Soldier.Archers or Soldier.MountedArchers ? 1 : 0,
            attack_se = kind.Attack, move_se = kind.Move, summon_se = Summon, summon_se_epic = SummonMighty,
            effect_unit = kind.Hit, effect_unit_trail = kind.Trail,
        };
    }

    static Voice Voice(int id) => new()
    {
        ID = id, version = 1, actor_name = $"Voice: {Reeds[id / 10 % Reeds.Length]} reed",
        title_cue = $"{id}_title", greeting_cue = $"{id}_greeting", scenario_cue = $"{id}_scenario", before_cue = $"{id}_before",
        battle_cue = $"{id}_battle", result_cue = $"{id}_result", emotion_cue = $"{id}_emotion", tutorial_cue = $"{id}_tutorial",
    };
}
