using System.Numerics;

namespace Morvesk;

/// <summary>Shakes a part of the interface for a moment when it is told to.</summary>
public sealed class WiggleUI(Node node) : Component(node)
{
    float time;
    Vector2 position;
    Vector3 scale;

    public bool Wiggle_X { get; init; } = true;
    public bool Wiggle_Y { get; init; } = true;

    /// <summary>How far it shakes.</summary>
    public float Wiggle_Intensity { get; init; } = 1;

    public bool Scale_X { get; init; }
    public bool Scale_Y { get; init; }

    /// <summary>How much it grows and shrinks.</summary>
    public float Scale_Intensity { get; init; } = 0.1f;

    /// <summary>Duration in seconds.</summary>
    public float Wiggle_Time { get; init; } = 1;

    /// <summary>Whether it calms down slowly.</summary>
    public bool Ease { get; init; } = true;

    public void PlayWiggle()
    {
        // While it shakes, it is not at its resting place.
        if (time <= 0)
            (position, scale) = (Node.Position, Node.Scale);
        time = Wiggle_Time;
    }

    protected override void OnUpdate()
    {
        if (time <= 0)
            return;
        var strength = Ease ? time / Wiggle_Time : 1;
        Node.Position = position + new Vector2(GetRandomOffset(Wiggle_X, Wiggle_Intensity), GetRandomOffset(Wiggle_Y, Wiggle_Intensity)) * strength;
        Node.Scale = scale + new Vector3(GetRandomOffset(Scale_X, Scale_Intensity), GetRandomOffset(Scale_Y, Scale_Intensity), 0) * strength;
        time -= Stage.Clock.Delta;
        if (time <= 0)
            (Node.Position, Node.Scale) = (position, scale);
    }

    float GetRandomOffset(bool isOn, float max) => isOn ? Stage.Random.Between(-max, max) : 0;
}
