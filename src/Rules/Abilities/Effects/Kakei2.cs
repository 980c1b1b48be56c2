namespace QaGameLib.BattleCore;

/// <summary>Lays fire, a fence or other ground around the chosen cell; without a choice, nowhere.</summary>
sealed class Kakei2 : Kakei
{
    protected override Position? Center => target.targetPosition is [var chosen, ..] ? chosen : null;
}
