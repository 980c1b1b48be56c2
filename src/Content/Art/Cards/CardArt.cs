using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Art.Scenery;

namespace Morvesk.Content.Art.Cards;

/// <summary>How rare a card is, counted from 0; the rarities of the data begin at 1.</summary>
public enum Rarity { Common, Uncommon, Rare, Epic }

public enum Treasure
{
    Vessel, Sword, Seal, Horse, Scroll, Bow, Orb, Drum,
    Fire, Arrows, Ship, Gate, Fan, Banner, Gold, Gourd, Helmet, Zither,
    Wine, Jars, Map, Bomb,
}

/// <summary>The data from which a card is painted. A card shows either a figure or a treasure.</summary>
public sealed record CardArt
{
    public required string Name { get; init; }
    public PuppetLook? Figure { get; init; }
    public Treasure? Treasure { get; init; }
    public BackdropKind Scene { get; init; }
    public Rarity Rarity { get; init; }
    public Icon Troop { get; init; } = Icon.Infantry;
    public Stance Stance { get; init; }
    public bool IsLeader { get; init; }
    public int Seed { get; init; }
    public int Cost { get; init; }
    public int Attack { get; init; }
    public int Health { get; init; }
}
