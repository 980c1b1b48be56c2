using System.Numerics;

namespace Morvesk.Gallery;

/// <summary>Makes a copy of something, which disappears after a second.</summary>
sealed class Test_CreateObject(Node node, Node testObject, Vector2 spawnpoint, float objectRotate) : MiddleClick(node)
{
    const float WaitTime = 1, Destory_Time = 1;

    public override void Press() => Run(async () =>
    {
        await Seconds(WaitTime);
        var copy = testObject.CopyLook(Node);
        (copy.Position, copy.Angle) = (spawnpoint, objectRotate);
        copy.Show();
        copy.Destroy(Destory_Time);
    });
}

/// <summary>Removes its own node after five seconds.</summary>
sealed class Test_DestroyObject(Node node) : Component(node)
{
    protected override void OnStart() => Node.Destroy(5);
}

/// <summary>Lets particles burst a second after the button was let go, so that a recording can begin first.</summary>
sealed class ForCaputureParticle(Particles particle) : MiddleClick(particle.Node)
{
    const float WaitTime = 1;

    public override void Press() => Run(async () =>
    {
        particle.Clear();
        await Seconds(WaitTime);
        await Until(() => !IsHeld);
        particle.Emit();
    });
}
