namespace Morvesk.Platform;

/// <summary>The current state of one layer of an <see cref="Animator"/>.</summary>
/// <param name="TagHash">0 without a tag, positive with one, equal for equal tags.</param>
/// <param name="Progress">In lengths of the clip: 1 is its end, after which the number keeps growing. Always 1 without a clip.</param>
public readonly record struct AnimatorState(string Name, int TagHash, float Progress, bool Loops, int Layer);
