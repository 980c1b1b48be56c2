namespace Morvesk.Platform;

/// <summary>What a layer of an <see cref="Animator"/> is doing.</summary>
/// <param name="TagHash">0 without a tag, positive with one, equal for equal tags.</param>
/// <param name="Progress">In lengths of the clip: 1 is its end, and it goes on growing. Always 1 without a clip.</param>
public readonly record struct AnimatorState(string Name, int TagHash, float Progress, bool Loops, int Layer);
