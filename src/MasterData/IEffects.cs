namespace Morvesk;

/// <summary>A record that applies effects to targets.</summary>
public interface IEffects
{
    /// <summary>AbilityTarget id of the rule that chooses the targets.</summary>
    int Target { get; }

    /// <summary>AbilityEffect ids, in the order in which they run.</summary>
    int[] Effects { get; }
}
