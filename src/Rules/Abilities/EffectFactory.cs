namespace QaGameLib.BattleCore;

/// <summary>All kinds of effect, by the number that master data give them.</summary>
public static class EffectFactory
{
    static readonly Dictionary<int, Func<EffectBase>> Kinds = new()
    {
        [1] = () => new Shinsoku(),
        [2] = () => new Huyo(),
        [3] = () => new Kakei(),
        [4] = () => new Ketto3(),
        [5] = () => new Gikoshi(),
        [6] = () => new Ozake(),
        [7] = () => new Kougai(),
        [8] = () => new Genei(),
        [9] = () => new Maihuku(),
        [10] = () => new Kakei2(),
        [11] = () => new Geryaku(),
        [12] = () => new Ansatsu(),
        [13] = () => new Ansatsu2(),
        [14] = () => new Hien(),
        [15] = () => new Kyuen(),
        [16] = () => new Sogeki(),
        [17] = () => new Kobu(),
        [18] = () => new Datto(),
        [19] = () => new Hangon(),
        [20] = () => new Datto2(),
        [21] = () => new Bohei(),
        [22] = () => new Syoukan(),
        [23] = () => new Kyoudo(),
        [24] = () => new Kyoudo2(),
        [25] = () => new Soumei(),
        [26] = () => new Kosaihakushiki(),
        [28] = () => new Shoshu(),
        [29] = () => new Hokyu(),
        [31] = () => new Kuniku(),
        [32] = () => new Kyuhei(),
        [34] = () => new Teisatsu(),
        [35] = () => new Zirai(),
        [36] = () => new YariBusuma(),
        [37] = () => new Tiryo(),
        [38] = () => new Donrou(),
        [39] = () => new Geiha(),
        [40] = () => new Kyoshoku2(),
        [42] = () => new Toppu(),
        [43] = () => new Kyoshoku(),
        [44] = () => new Senbatsu(),
        [45] = () => new Sakuran(),
        [46] = () => new Jyogen(),
        [47] = () => new Rikutou(),
        [48] = () => new Utsuryoshi(),
        [50] = () => new Hokyu2(),
        [51] = () => new Toppu2(),
        [52] = () => new Toppu3(),
        [53] = () => new Destruction(),
        [999] = () => new Refrain(),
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
