namespace QaGameLib.BattleCore;

/// <summary>All kinds of effect, by the number that master data give them.</summary>
public static class EffectFactory
{
    static readonly Dictionary<int, Func<EffectBase>> Kinds = new()
    {
        [1] = () => new Shinsoku(), // acts again
        [2] = () => new Huyo(), // a state, by chance
        [3] = () => new Kakei(), // fire, fences and other ground around the user
        [4] = () => new Ketto3(), // duel with a card of the hand
        [5] = () => new Gikoshi(), // all points into health
        [6] = () => new Ozake(), // locks points of its own side
        [7] = () => new Kougai(), // new cards into decks
        [8] = () => new Genei(), // a copy beside its target
        [9] = () => new Maihuku(), // slips into the other side's hand or deck
        [10] = () => new Kakei2(), // ground around a chosen cell
        [11] = () => new Geryaku(), // sets health
        [12] = () => new Ansatsu(), // assassination
        [13] = () => new Ansatsu2(), // assassination of one card
        [14] = () => new Hien(), // another card for each copy of one
        [15] = () => new Kyuen(), // heals or strengthens by the number of comrades
        [16] = () => new Sogeki(), // damage
        [17] = () => new Kobu(), // attack and health for a time
        [18] = () => new Datto(), // flight to a hand of choice
        [19] = () => new Hangon(), // the dead back to the hand
        [20] = () => new Datto2(), // flight to the hand of its side
        [21] = () => new Bohei(), // one card to the hand
        [22] = () => new Syoukan(), // cards to the hand
        [23] = () => new Kyoudo(), // summons cards
        [24] = () => new Kyoudo2(), // a card on each cell around
        [25] = () => new Soumei(), // draws cards
        [26] = () => new Kosaihakushiki(), // one state out of a list
        [28] = () => new Shoshu(), // draws a card for each target
        [29] = () => new Hokyu(), // points at once
        [31] = () => new Kuniku(), // defects and comes back
        [32] = () => new Kyuhei(), // damage by the user's attack
        [34] = () => new Teisatsu(), // ends states
        [35] = () => new Zirai(), // damage that spreads
        [36] = () => new YariBusuma(), // attack for good
        [37] = () => new Tiryo(), // heals and cures
        [38] = () => new Donrou(), // changes places
        [39] = () => new Geiha(), // weakens or hurts by the number of comrades
        [40] = () => new Kyoshoku2(), // any of theirs attacked by any of ours
        [42] = () => new Toppu(), // pushes away
        [43] = () => new Kyoshoku(), // makes two fight each other
        [44] = () => new Senbatsu(), // the player chooses from the top of the deck
        [45] = () => new Sakuran(), // no formations in the next turn
        [46] = () => new Jyogen(), // rally after confusion
        [47] = () => new Rikutou(), // summons a card out of a list
        [48] = () => new Utsuryoshi(), // draws a card out of a list
        [50] = () => new Hokyu2(), // points in the next turn
        [51] = () => new Toppu2(), // charge ahead
        [52] = () => new Toppu3(), // charge to the side
        [53] = () => new Destruction(), // to the trash without dying
        [999] = () => new Refrain(), // back to the deck
    };

    public static bool IsKnown(int kind) => Kinds.ContainsKey(kind);

    /// <summary>None for kinds that only have a meaning outside battles.</summary>
    internal static EffectBase? Make(AbilityEffect record, QaAbilityEffects block)
    {
        if (!Kinds.TryGetValue(record.effect, out var make))
            return null;
        var effect = make();
        effect.Init(record, block);
        return effect;
    }
}
