using System.Numerics;

namespace Morvesk;

/// <summary>Shakes when it is switched on, less and less, and switches itself off.</summary>
public sealed class Wiggler(Node node) : Component(node)
{
    float amplitude;
    Vector3 pos;

    public bool Wiggle_X { get; init; } = true;
    public bool Wiggle_Y { get; init; } = true;
    public bool Wiggle_Z { get; init; }

    /// <summary>How far it shakes at first.</summary>
    public float WiggleValue { get; set; } = 0.3f;

    /// <summary>Duration in seconds.</summary>
    public float PlayTime { get; set; } = 3;

    public void Play_Script() => Enabled = true;

    public void Stop_Script() => Enabled = false;

    protected override void OnEnable() => (pos, amplitude) = (Node.LocalPosition, WiggleValue);

    protected override void OnUpdate()
    {
        amplitude -= Stage.Clock.Delta * WiggleValue / PlayTime;
        if (amplitude <= 0)
            Enabled = false;
        else
            Node.LocalPosition = pos + new Vector3(GetRandomOffset(Wiggle_X), GetRandomOffset(Wiggle_Y), GetRandomOffset(Wiggle_Z));
    }

    protected override void OnDisable() => Node.LocalPosition = pos;

    float GetRandomOffset(bool isOn) => isOn ? Stage.Random.Between(-amplitude, amplitude) : 0;
}
