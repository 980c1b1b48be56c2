namespace Morvesk;

/// <summary>A card from the packs, with its number of copies.</summary>
public sealed record PackResult(int card_id, int rarity, int num);
