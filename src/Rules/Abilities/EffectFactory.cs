namespace QaGameLib.BattleCore;

/// <summary>All kinds of effect, by their number in the master data.</summary>
public static class EffectFactory
{
    static readonly Dictionary<int, Func<EffectBase>> Kinds = new()
    {
        [1] = () => new Shinsoku(), // acts again
        [2] = () => new Huyo(), // a state, by chance
        [3] = () => new Kakei(), // fire, fences and other ground around the user
        [4] = () => new Ketto3(), // duel with a card from the hand
        [5] = () => new Gikoshi(), // turns all points into health
        [6] = () => new Ozake(), // locks points of the user's own side
        [7] = () => new Kougai(), // adds new cards to decks
        [8] = () => new Genei(), // a copy beside its target
        [9] = () => new Maihuku(), // moves to the opponent's hand or deck
        [10] = () => new Kakei2(), // ground around a chosen cell
        [11] = () => new Geryaku(), // sets health
        [12] = () => new Ansatsu(), // assassination
        [13] = () => new Ansatsu2(), // assassination of one card
        [14] = () => new Hien(), // another card for each copy of a certain card
        [15] = () => new Kyuen(), // heals or strengthens by the number of allies
        [16] = () => new Sogeki(), // damage
        [17] = () => new Kobu(), // attack and health for a limited time
        [18] = () => new Datto(), // returns to either hand
        [19] = () => new Hangon(), // dead cards return to the hand
        [20] = () => new Datto2(), // returns to the hand of its side
        [21] = () => new Bohei(), // a certain card to the hand
        [22] = () => new Syoukan(), // cards to the hand
        [23] = () => new Kyoudo(), // summons cards
        [24] = () => new Kyoudo2(), // creates a card on each cell around
        [25] = () => new Soumei(), // draws cards
        [26] = () => new Kosaihakushiki(), // a random state from a list
        [28] = () => new Shoshu(), // draws a card for each target
        [29] = () => new Hokyu(), // points now
        [31] = () => new Kuniku(), // changes sides and gets another ability
        [32] = () => new Kyuhei(), // damage based on the user's attack
        [34] = () => new Teisatsu(), // removes states
        [35] = () => new Zirai(), // damage that spreads
        [36] = () => new YariBusuma(), // attack, permanently
        [37] = () => new Tiryo(), // heals and cures
        [38] = () => new Donrou(), // swaps places
        [39] = () => new Geiha(), // weakens or damages by the number of allies
        [40] = () => new Kyoshoku2(), // a random unit attacks a random enemy
        [42] = () => new Toppu(), // pushes away
        [43] = () => new Kyoshoku(), // makes two fight each other
        [44] = () => new Senbatsu(), // the player chooses from the top of the deck
        [45] = () => new Sakuran(), // no formations in the next turn
        [46] = () => new Jyogen(), // removes confusion
        [47] = () => new Rikutou(), // summons a random card from a list
        [48] = () => new Utsuryoshi(), // a random card from a list to the hand
        [50] = () => new Hokyu2(), // points in the next turn
        [51] = () => new Toppu2(), // charges forward
        [52] = () => new Toppu3(), // charges sideways
        [53] = () => new Destruction(), // to the trash without dying
        [999] = () => new Refrain(), // back to the deck
    };

    public static bool IsKnown(int kind) => Kinds.ContainsKey(kind);

    /// <summary>null for kinds that only apply outside battles.</summary>
    internal static EffectBase? Create(AbilityEffect record, QaAbilityEffects block)
    {
        if (!Kinds.TryGetValue(record.effect, out var create))
            return null;
        var effect = create();
        effect.Init(record, block);
        return effect;
    }
}
