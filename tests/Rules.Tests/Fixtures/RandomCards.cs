namespace Morvesk.Rules.Tests;

/// <summary>
/// Cards whose abilities are thrown together by chance. Whatever the validator lets through must not break a battle.
/// </summary>
sealed class RandomCards
{
    const int FirstId = 20000;

    // Some of these fit each value that an effect can ask for.
    static readonly int[] Numbers =
    [
        .. Enumerable.Range(-4, 14), 99, 101, 201, 301, 401, 501, 601, 5000, 10000, 15000,
    ];

    static readonly int[] Rules = [.. Enumerable.Range(1, 22), 50, 52, 99, 101, 103, 201, 202, 203, 204, 211, 212, 213, 214];
    static readonly int[] FormationRules = [1000, 1001, 1002];
    static readonly int[] Kinds = [.. Enumerable.Range(1, 999).Where(EffectFactory.IsKnown)];

    readonly Random random;
    readonly DATAPOOL basePool;
    readonly HashSet<string> knownProblems;
    readonly int[] numbers;
    int lastId = FirstId;

    // The base pool and one new card with all that belongs to it.
    DATAPOOL pool;

    RandomCards(DATAPOOL source, int seed)
    {
        random = new(seed);
        pool = basePool = source.Copy();
        pool.sd_AbilityPos = [.. pool.sd_AbilityPos, .. Enumerable.Range(1, 4).Select(CreatePattern)];
        pool.sd_SoldierFilter = [new() { ID = 2, sol = [101, 201, 301] }, new() { ID = 3, sol = [401, 501, 601] }, new() { ID = 101, sol = [101, 201, 301, 401, 501, 601] }];
        pool.sd_StateFilter = [new() { ID = 2, st = [StateId.Hukuhei, StateId.Mahi] }];
        pool.sd_SummonData = [new() { ID = 1, card = [101, 201, 301] }, new() { ID = 2, card = [401, 9001] }];
        // Where an effect goes on as another one, it does nothing the next time.
        pool.sd_AbilityEffect = [.. pool.sd_AbilityEffect, new() { ID = 9, effect = 9, value = [0, 9] }, new() { ID = 31, effect = 31, value = [0, 31] }];
        pool.sd_Ability = [.. pool.sd_Ability, new() { ID = 31, next = 31, per = 1, trigger = 101, target_id = 1, effects = [31] }];
        // A treasure, a pattern, an ability and the states for the effects that name one.
        numbers = [.. Numbers, 9001, 116, 31, .. pool.sd_AbilityContents.Select(state => state.ID)];
        knownProblems = [.. DataValidator.Check(pool.Copy())];
    }

    /// <summary>The cards are added to a copy of the source, one for each kind of effect and then at random.</summary>
    public static DATAPOOL CreatePool(DATAPOOL source, int seed, int count)
    {
        var maker = new RandomCards(source, seed);
        return maker.basePool.With(Enumerable.Range(0, count)
            .Select(made => maker.CreatePoolWithCard(made < Kinds.Length ? Kinds[made] : maker.PickRandomKind())).ToArray());
    }

    DATAPOOL CreatePoolWithCard(int kind)
    {
        while (true)
        {
            pool = basePool.Copy();
            var id = ++lastId;
            var type = PickRandom([101, 201, 301, 401, 501, 601, 9999]);
            var card = new Card { ID = id, name = $"{kind} {id}", attribute = type, atk = random.Next(5), hp = random.Next(1, 7), cost = random.Next(4), deck_limit = 3 };
            if (type != 9999 && random.Next(6) == 0)
                card.formation = [AddFormation(kind)];
            else
                card.ability = [AddAbility(id, kind)];
            pool.sd_Card = [.. pool.sd_Card, card];
            if (DataValidator.Check(pool.Copy()).All(CanIgnore))
                return pool;
        }
    }

    // The texts and pictures of the new cards do not matter here.
    bool CanIgnore(string problem) =>
        knownProblems.Contains(problem) || problem.Contains("rarity") || problem.Contains("CardMessage") || problem.Contains("Model") || problem.Contains("AbilityList");

    int AddAbility(int id, int kind)
    {
        var isLast = random.Next(3) > 0;
        pool.sd_Ability = [.. pool.sd_Ability, new()
        {
            ID = id,
            next = isLast ? id : AddAbility(++lastId, PickRandomKind()),
            per = 10000,
            trigger = (int)PickRandom(Enum.GetValues<TriggerType>()),
            target_id = AddRule(Rules),
            // A choice among cards must share its id with the ability.
            effects = random.Next(2) == 0 ? [AddEffect(id, kind)] : [AddEffect(id, kind), AddEffect(++lastId, PickRandomKind())],
        }];
        return id;
    }

    int AddFormation(int kind)
    {
        var id = ++lastId;
        pool.sd_FormationPos = [.. pool.sd_FormationPos, new() { ID = id, fposID = id, pos = [new(), new() { x = random.Next(-1, 2), y = 1 }] }];
        pool.sd_Formation = [.. pool.sd_Formation, new() { ID = id, next = id, fposID = id, target_id = AddRule(random.Next(2) == 0 ? Rules : FormationRules), effects = [AddEffect(id, kind)] }];
        return id;
    }

    int AddRule(int[] rules)
    {
        pool.sd_AbilityTarget = [.. pool.sd_AbilityTarget, new()
        {
            ID = ++lastId, target = PickRandom(rules), opt_num = random.Next(1, 4), posID = random.Next(5),
            stype = PickRandom([0, 0, 2, 3, 101]), state = PickRandom([0, 0, 0, 2]),
        }];
        return lastId;
    }

    int AddEffect(int id, int kind)
    {
        var effect = new AbilityEffect { ID = id, effect = kind };
        var context = new ValidationContext(pool.Copy());
        effect.value = kind == EffectRules.RandomState ? [StateId.Mahi, StateId.Chohatsu, StateId.Hukuhei, StateId.Tokkan]
            : [.. EffectRules.Find(effect)!.Values.Select(wanted =>
                PickRandom([.. numbers.Where(number => wanted.IsValid(context, number)).DefaultIfEmpty()]))];
        pool.sd_AbilityEffect = [.. pool.sd_AbilityEffect, effect];
        return id;
    }

    AbilityPos CreatePattern(int id) => new()
    {
        ID = id, pos = [.. Enumerable.Range(0, id + 1).Select(_ => new AbilityPos_pos { x = random.Next(-2, 3), y = random.Next(-2, 3) })],
    };

    int PickRandomKind() => PickRandom(Kinds);

    T PickRandom<T>(T[] choices) => choices[random.Next(choices.Length)];
}

static class PoolExtensions
{
    public static DATAPOOL Copy(this DATAPOOL pool) => pool.With([]);

    /// <summary>The pool with the rows that others have added to it.</summary>
    public static DATAPOOL With(this DATAPOOL pool, DATAPOOL[] extended)
    {
        var sum = new DATAPOOL();
        foreach (var table in typeof(DATAPOOL).GetFields().Where(field => field.Name.StartsWith("sd_")))
        {
            var rows = (object[])table.GetValue(pool)!;
            object[] all = [.. rows, .. extended.SelectMany(other => ((object[])table.GetValue(other)!).Skip(rows.Length))];
            var typed = Array.CreateInstance(table.FieldType.GetElementType()!, all.Length);
            all.CopyTo(typed, 0);
            table.SetValue(sum, typed);
        }
        return sum;
    }
}
