namespace staticdata;

/// <summary>One link of an ability chain.</summary>
public sealed class Ability : IStaticData, IEffects
{
    public int ID;
    public Ability_awake? awake; // condition; none = always
    public int awake_id;
    public int detail_id; // AbilityList id
    public int[] effects = []; // AbilityEffect ids
    public int is_awake; // 1 = it has a name of its own, which is announced when it fires
    public string name = "";
    public int next; // next link of the chain; its own ID ends the chain
    public int per; // chance in ten-thousandths
    public int renkan; // ability that can take this one's place; 0 = none
    public int[] seal = []; // AbilityContents ids; a bearer of one of them cannot use the ability
    public int target_id; // AbilityTarget id
    public string text = "";
    public int trigger;
    public int ui_visible; // 1 = listed on the battle screen

    public int Target => target_id;
    public int[] Effects => effects;
}

public sealed class Ability_awake
{
    public int id; // condition kind: 1 soldier count, 2 leader value, 3 soldier that triggered, 4 side counter, 5 state, 6 unit, 7 same unit
    public int[] value = []; // parameters of the condition
}
