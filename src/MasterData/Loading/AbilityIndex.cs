namespace Morvesk;

public static class AbilityIndex
{
    /// <summary>Builds <see cref="DATAPOOL.so_Ability"/> from the ability table.</summary>
    /// <exception cref="InvalidDataException">Two abilities have the same ID.</exception>
    public static DATAPOOL IndexAbilities(this DATAPOOL pool)
    {
        var byId = new Dictionary<int, Ability>(pool.sd_Ability.Length);
        foreach (var ability in pool.sd_Ability)
            if (!byId.TryAdd(ability.ID, ability))
                throw new InvalidDataException($"The master data holds two abilities with the ID {ability.ID}.");
        pool.so_Ability = new SortedList<int, Ability>(byId);
        return pool;
    }

    /// <summary>Also works without the index, but more slowly.</summary>
    public static Ability? FindAbility(this DATAPOOL pool, int id) =>
        pool.so_Ability is { } index ? index.FindById(id) : Array.Find(pool.sd_Ability, ability => ability.ID == id);
}
