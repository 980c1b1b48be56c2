namespace QaGameLib.BattleCore;

/// <summary>Places fire, a fence or other ground around the chosen cell. Does nothing if none was chosen.</summary>
sealed class Kakei2 : Kakei
{
    protected override Position? Center => target.targetPosition is [var chosen, ..] ? chosen : null;
}
