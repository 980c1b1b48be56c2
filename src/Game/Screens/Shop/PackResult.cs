namespace Morvesk;

/// <summary>A card that came out of packs, once for all its copies.</summary>
public sealed record PackResult(int card_id, int rarity, int num);
