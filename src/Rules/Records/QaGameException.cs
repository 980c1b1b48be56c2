namespace QaGameLib.BattleCore;

/// <summary>Ends the battle from anywhere in the rules. Only <see cref="QaGameManager.PostOperation"/> catches it.</summary>
public sealed class QaGameException(int code, string message, Actor loser) : Exception(message)
{
    public int ErrorCode { get; } = code;

    /// <summary>The losing side.</summary>
    public Actor user { get; } = loser;
}
