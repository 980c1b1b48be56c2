using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>What loop, commands and screen of a battle tell each other.</summary>
public sealed class BattleData(Actor myActor, int rows)
{
    /// <summary>The side of this device.</summary>
    public Actor myActor { get; } = myActor;

    public Actor enemyActor { get; } = myActor.Reverse();

    public Actor turnPlayer { get; private set; }

    /// <summary>Turns that the side whose turn it is has begun.</summary>
    public int currentturn { get; private set; } = 1;

    /// <summary>The rule of a story's battle, in a sentence, or the name of a puzzle; else empty.</summary>
    public string SpecialRule { get; set; } = "";

    /// <summary>This turn can still be ended, once.</summary>
    public bool isTurnEnd { get; set; }

    /// <summary>A choice lies over the battle.</summary>
    public bool openMenu { get; set; }

    /// <summary>The front line of each side.</summary>
    public int[] departureLine { get; } = [rows - 1, 0];

    // The fight that is being shown. A close-up waits for its end.
    public bool battleScene { get; set; }
    public bool leaderDead { get; set; }
    public Actor battleActor { get; set; }
    public QaUnitRange range { get; set; }

    /// <summary>Who has run into whom. Somebody else can be hurt: a guard steps in for his leader.</summary>
    public UnitParams[] fighters { get; set; } = [];

    /// <summary>The blows that the board shows once more after the close-up, with what had been told of the struck before.</summary>
    public List<(UnitValue Struck, QaUnitParam Before)> blows { get; } = [];

    public UnitValue? unitA { get; private set; }
    public UnitValue? unitT { get; private set; }

    /// <summary>By a shot.</summary>
    public bool IsRanged => range.type >= RANGE_TYPE.INDIRECT;

    /// <summary>A turn has begun, and the player has seen it.</summary>
    public void SetQaBattleData(Actor turnPlayer, int currentturn) => (this.turnPlayer, this.currentturn) = (turnPlayer, currentturn);

    public void SetUnitA(UnitValue value) => unitA = Choose(unitA, value);

    public void SetUnitT(UnitValue value) => unitT = Choose(unitT, value);

    public void AddBlow(UnitValue struck)
    {
        if (struck.unit is { } unit)
            blows.Add((struck, unit.Told));
    }

    public void ResetBattleScene()
    {
        unitA = unitT = null;
        battleScene = false;
        blows.Clear();
    }

    /// <summary>Who fights stays the same, but of several values about him one that hurts tells more.</summary>
    static UnitValue Choose(UnitValue? known, UnitValue value) =>
        known is null || known.uid == value.uid && value.value.hpDown is not null ? value : known;
}
