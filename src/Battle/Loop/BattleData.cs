using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>State shared by the loop, commands and screen of a battle.</summary>
public sealed class BattleData(Actor myActor, int rows)
{
    /// <summary>The local player's side.</summary>
    public Actor myActor { get; } = myActor;

    public Actor enemyActor { get; } = myActor.Reverse();

    public Actor turnPlayer { get; private set; }

    /// <summary>The number of the current turn, counted for each side.</summary>
    public int currentturn { get; private set; } = 1;

    /// <summary>The rule of a story battle, in a sentence, or the name of a puzzle; else empty.</summary>
    public string Subtitle { get; set; } = "";

    /// <summary>Whether the side whose turn it is can still end it.</summary>
    public bool isTurnEnd { get; set; }

    /// <summary>Whether a choice is open.</summary>
    public bool openMenu { get; set; }

    /// <summary>The front line of each side.</summary>
    public int[] departureLine { get; } = [rows - 1, 0];

    // The fight being shown. A close-up waits for its last blow.
    public bool battleScene { get; set; }
    public bool leaderDead { get; set; }
    public Actor battleActor { get; set; }
    public QaUnitRange range { get; set; }

    /// <summary>Attacker and target. A guard may be hurt in its leader's place.</summary>
    public UnitParams[] fighters { get; set; } = [];

    /// <summary>The hits that the board repeats after the close-up, each with the struck unit as last shown.</summary>
    public List<(UnitValue Target, QaUnitParam Before)> hits { get; } = [];

    public UnitValue? unitA { get; private set; }
    public UnitValue? unitT { get; private set; }

    /// <summary>Whether the fight is a shot.</summary>
    public bool IsRanged => range.type >= RANGE_TYPE.INDIRECT;

    /// <summary>The player has seen that a turn has begun.</summary>
    public void SetQaBattleData(Actor turnPlayer, int currentturn) => (this.turnPlayer, this.currentturn) = (turnPlayer, currentturn);

    public void SetUnitA(UnitValue value) => unitA = Choose(unitA, value);

    public void SetUnitT(UnitValue value) => unitT = Choose(unitT, value);

    public void AddHit(UnitValue target)
    {
        if (target.unit is { } unit)
            hits.Add((target, unit.ShownRecord));
    }

    public void ResetBattleScene()
    {
        unitA = unitT = null;
        battleScene = false;
        hits.Clear();
    }

    /// <summary>Keeps the same fighter, but prefers a value that includes a loss of health.</summary>
    static UnitValue Choose(UnitValue? current, UnitValue value) =>
        current is null || current.uid == value.uid && value.value.hpDown is not null ? value : current;
}
