namespace Morvesk.Content.Art.Interface;

/// <summary>The small signs of the game. Each is also a picture of the kit: Icon.HorseArcher is "icon-horse-archer".</summary>
public enum Icon
{
    Attack, Health, Cost,
    Infantry, Spear, Cavalry, Archer, Siege, Strategist,
    Common, Uncommon, Rare, Epic,
    Coin, Ingot, JadeRing,
    Clear, Rain, Snow, Fog, Wind, Storm, Gale, Sand, Night,
    Burning, Poisoned, Stunned, Guarded, Stronger, Weaker, Healing, Bound, Swift, Silenced,
    Charmed, Captured, SureFoot, Ways, Aim, Spent,
    Gong, Bloodthirst, Bodyguard, Vigour, Armour, Ox, ArrowWard, Rattan, Boulder,
    Home, Solo, Multiplayer, Cards, Shop, Other,
    Back, Close, Settings, Check, Present, Mission, Ranking, Timer, Plus, Sort,
    HorseArcher, Treasure, Leader, Formation,
    Next, Up, Down, Minus, Menu, Search, Edit, Discard, Copy, Retry, Play, Pause, Skip, Star, Eye,
    Person, Friends, Letter, Chat, Book, Calendar, Gate, Sound, Help, Info,
}
