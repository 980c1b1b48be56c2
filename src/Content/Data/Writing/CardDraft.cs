namespace Morvesk.Content.Data.Writing;

/// <summary>A card as its designer writes it. <see cref="Press"/> turns it into the records of the game.</summary>
public sealed class CardDraft(int id, string name, string chinese, string reading, int troop, Grade grade, int cost, int attack, int health)
{
    readonly List<AbilityDraft> abilities = [];

    public int Id { get; } = id;
    public string Name { get; } = name;
    public string Chinese { get; } = chinese;

    /// <summary>Pronunciation of the Chinese name.</summary>
    public string Reading { get; } = reading;
    public int Troop { get; } = troop;
    public Grade Grade { get; } = grade;
    public int Cost { get; } = cost;
    public int Attack { get; } = attack;
    public int Health { get; } = health;
    public IReadOnlyList<AbilityDraft> Abilities => abilities;

    public Realm Realm { get; set; }

    public bool IsWoman { get; private set; }
    public bool IsAdjutant { get; private set; }

    /// <summary>In no pack and no deck: made by other cards, or only in stories and lessons.</summary>
    public bool IsToken { get; set; }

    /// <summary>1 to 3, for treasures.</summary>
    public int Level { get; init; }

    /// <summary>Shared by a hero's cards, of which a side can have only one on the board, or by a treasure's levels. 0 for troops.</summary>
    public int Group { get; init; }
    public string Story { get; private set; } = "";
    public IReadOnlyList<FormationDraft> Formations { get; private set; } = [];
    public Speech? Speech { get; private set; }

    /// <summary>Names the card in failed tests.</summary>
    public override string ToString() => Name;

    public CardDraft When(Occasion when, params Step[] steps)
    {
        abilities.Add(new(when, steps));
        return this;
    }

    /// <summary>Names the previous ability.</summary>
    public CardDraft Called(string name)
    {
        abilities[^1].Name = name;
        return this;
    }

    /// <summary>Replaces the previous ability from the side's third ability in a turn onwards.</summary>
    public CardDraft Combo(params Step[] steps)
    {
        abilities[^1].Combo = new(abilities[^1].When, steps);
        return this;
    }

    /// <summary>Text for the previous ability, if the generated one reads badly.</summary>
    public CardDraft Reads(string text)
    {
        abilities[^1].OwnText = text;
        return this;
    }

    /// <summary>One or two lines of story under the picture.</summary>
    public CardDraft Tale(string story)
    {
        Story = story;
        return this;
    }

    /// <summary>The formations it can call, one after the other.</summary>
    public CardDraft Calls(params FormationDraft[] formations)
    {
        Formations = formations;
        return this;
    }

    public CardDraft Says(Speech speech)
    {
        Speech = speech;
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
