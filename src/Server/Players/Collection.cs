namespace Morvesk.Server;

/// <summary>The cards that a player owns. A card stays listed with 0 copies when the last one is sold.</summary>
sealed class Collection
{
    public List<user_cards> Owned = [];

    readonly HashSet<int> changed = [];

    public int Count(int card) => Find(card)?.card_num ?? 0;

    public bool IsProtected(int card) => Find(card)?.protection == 1;

    public void Add(int card, int number)
    {
        var owned = Find(card);
        if (owned is null)
            Owned.Add(owned = new user_cards { card_id = card });
        owned.card_num += number;
        changed.Add(card);
    }

    /// <summary>Adds copies until the player has at least this many.</summary>
    public void EnsureCount(int card, int number) => Add(card, Math.Max(0, number - Count(card)));

    public void Remove(int card, int number)
    {
        if (number < 1 || number > Count(card))
            throw new Refusal(ErrorCode.Card);
        Add(card, -number);
    }

    public void SetProtected(int card, bool isProtected)
    {
        var owned = Find(card) ?? throw new Refusal(ErrorCode.Card);
        owned.protection = isProtected ? 1 : 0;
        changed.Add(card);
    }

    /// <summary>The cards that this call changed.</summary>
    public user_cards[] GetChanged() => [.. Owned.Where(owned => changed.Contains(owned.card_id))];

    user_cards? Find(int card) => Owned.Find(owned => owned.card_id == card);
}
