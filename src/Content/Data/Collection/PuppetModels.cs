using Morvesk.Content.Data.Cards;
using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.Collection;

/// <summary>The puppets of the cards, their sounds, and the common soldiers beside them.</summary>
static class PuppetModels
{
    static readonly (int Troop, int Kind, string Name, int AttackSound, int MoveSound, string Hit, string Trail)[] Kinds =
    [
        (SoldierKind.Leader, 1, "Leader", SE.HeavySword, SE.March, "slash", ""),
        (SoldierKind.Spears, 2, "Spearman", SE.Spear, SE.March, "pierce", ""),
        (SoldierKind.Infantry, 1, "Swordsman", SE.LightSword, SE.March, "slash", ""),
        (SoldierKind.Cavalry, 3, "Rider", SE.HeavySword, SE.Gallop, "slash", "dust"),
        (SoldierKind.MountedArchers, 4, "Mounted archer", SE.Arrow, SE.Gallop, "arrow", "arrow-trail"),
        (SoldierKind.Archers, 5, "Archer", SE.Arrow, SE.March, "arrow", "arrow-trail"),
        (SoldierKind.SiegeEngine, 6, "Engineer", SE.SiegeStone, SE.March, "stone", "stone-trail"),
    ];

    /// <summary>The voices that the puppeteer gives them.</summary>
    static readonly string[] Timbres = ["low", "clear", "rough", "dry", "proud", "soft", "cracked", "quick"];

    public static void Fill(DATAPOOL pool)
    {
        var cards = CardBook.All.Where(card => card.Troop != SoldierKind.Treasure).ToArray();
        pool.sd_Model =
        [
            .. Kinds.Select(kind => Model(kind.Troop, kind.Name, kind.Troop, $"soldier-{kind.Troop}", $"soldier-{kind.Troop}-other")),
            .. cards.Select(card => Model(card.Id, card.Name, card.Troop, $"{card.Id}_board", $"{card.Id}_board", $"{card.Id}_scene")),
        ];
        pool.sd_Voice = [.. cards.Where(card => card.Troop == SoldierKind.Leader || card.Group > 0).Select(card => Voice(card.Id))];
    }

    /// <param name="ownFigure">The small figure of a card, or the common soldier of a type, on the viewer's side.</param>
    /// <param name="closeUpFigure">The figure for close-ups; without one, close-ups use the small figure.</param>
    static Model Model(int id, string name, int troop, string ownFigure, string enemyFigure, string closeUpFigure = "")
    {
        var kind = Kinds.First(kind => kind.Troop == troop);
        return new()
        {
            ID = id, name = name, scale = 100, ver = 1,
            player_unit = ownFigure, enemy_unit = enemyFigure, scene_player = closeUpFigure, scene_enemy = closeUpFigure,
            type = kind.Kind, attack_type = troop is SoldierKind.Archers or SoldierKind.MountedArchers ? 1 : 0,
            attack_se = kind.AttackSound, move_se = kind.MoveSound, summon_se = SE.Summon, summon_se_epic = SE.MightySummon,
            effect_unit = kind.Hit, effect_unit_trail = kind.Trail,
        };
    }

    static Voice Voice(int id) => new()
    {
        ID = id, version = 1, actor_name = $"Voice: {Timbres[id / 10 % Timbres.Length]} reed",
        title_cue = $"{id}_title", greeting_cue = $"{id}_greeting", scenario_cue = $"{id}_scenario", before_cue = $"{id}_before",
        battle_cue = $"{id}_battle", result_cue = $"{id}_result", emotion_cue = $"{id}_emotion", tutorial_cue = $"{id}_tutorial",
    };
}
