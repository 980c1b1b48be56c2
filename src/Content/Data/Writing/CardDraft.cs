namespace Morvesk.Content.Data.Writing;

/// <summary>A card as its designer writes it. <see cref="AbilityConverter"/> turns it into the records of the game.</summary>
public sealed class CardDraft(int id, string name, string chineseName, string pinyin, int troop, CardRarity rarity, int cost, int attack, int health)
{
    readonly List<AbilityDraft> abilities = [];

    public int Id { get; } = id;
    public string Name { get; } = name;
    public string ChineseName { get; } = chineseName;

    /// <summary>Pronunciation of the Chinese name.</summary>
    public string Pinyin { get; } = pinyin;

    /// <summary>The soldier type, a <see cref="SoldierKind"/>.</summary>
    public int Troop { get; } = troop;

    public CardRarity Rarity { get; } = rarity;
    public int Cost { get; } = cost;
    public int Attack { get; } = attack;
    public int Health { get; } = health;
    public IReadOnlyList<AbilityDraft> Abilities => abilities;

    public ClanId Clan { get; set; }

    public bool IsWoman { get; private set; }
    public bool IsAdjutant { get; private set; }

    /// <summary>In no pack and no deck: made by other cards, or only in stories and lessons.</summary>
    public bool IsUnobtainable { get; set; }

    /// <summary>1 to 3, for treasures.</summary>
    public int TreasureLevel { get; init; }

    /// <summary>Shared by a hero's cards, of which a side can have only one on the board, or by a treasure's levels. 0 for troops.</summary>
    public int Group { get; init; }
    public string Story { get; private set; } = "";
    public IReadOnlyList<FormationDraft> Formations { get; private set; } = [];
    public Speech? OwnSpeech { get; private set; }

    /// <summary>Names the card in failed tests.</summary>
    public override string ToString() => Name;

    public CardDraft When(AbilityTrigger when, params Step[] steps)
    {
        abilities.Add(new(when, steps));
        return this;
    }

    /// <summary>Names the previous ability.</summary>
    public CardDraft WithAbilityName(string name)
    {
        abilities[^1].Name = name;
        return this;
    }

    /// <summary>Replaces the previous ability from the side's third ability in a turn onwards.</summary>
    public CardDraft Combo(params Step[] steps)
    {
        abilities[^1].ComboReplacement = new(abilities[^1].When, steps);
        return this;
    }

    /// <summary>Text for the previous ability, if the generated one reads badly.</summary>
    public CardDraft WithAbilityText(string text)
    {
        abilities[^1].CustomText = text;
        return this;
    }

    /// <summary>One or two lines of story under the picture.</summary>
    public CardDraft Flavour(string story)
    {
        Story = story;
        return this;
    }

    /// <summary>The formations it can call, one after the other.</summary>
    public CardDraft WithFormations(params FormationDraft[] formations)
    {
        Formations = formations;
        return this;
    }

    public CardDraft Says(Speech speech)
    {
        OwnSpeech = speech;
        return this;
    }

    /// <summary>Makes the card a possible sub-leader.</summary>
    public CardDraft Adjutant()
    {
        IsAdjutant = true;
        return this;
    }

    public CardDraft Woman()
    {
        IsWoman = true;
        return this;
    }
}
