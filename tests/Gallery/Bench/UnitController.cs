using System.Numerics;

namespace Morvesk.Gallery;

/// <summary>A figure that obeys keys: Z strikes, X falls, C stands up again, and D does what waits in the queue.</summary>
sealed class UnitController(ModelViewer anim) : Component(anim.Node)
{
    const float turnTime = 0.5f, moveTime = 0.5f;

    public Queue<Func<Task>> queue { get; } = [];

    public void BoardAttack() => anim.SetTrigger("combat");

    public void BoardDeath() => anim.SetTrigger("death");

    public void AnimReset() => anim.SetTrigger("idle");

    public void UnitMove(Vector2 forward) => Run(() => IEUnitMove(forward));

    /// <summary>Turns to where it goes, and goes there.</summary>
    public async Task IEUnitMove(Vector2 forward)
    {
        anim.SetTrigger("charge");
        anim.SetUnitTransform(forward.X < 0 ? 180 : 0, 1);
        await Seconds(turnTime);
        await Node.Move(Node.Position + forward, moveTime);
        anim.SetTrigger("idle");
    }

    protected override void OnUpdate()
    {
        foreach (var input in Stage.Inputs.ThisFrame.Where(static input => input.Kind == InputKind.KeyPressed))
        {
            if (input.Key == Key.Z)
                BoardAttack();
            if (input.Key == Key.X)
                BoardDeath();
            if (input.Key == Key.C)
                AnimReset();
            if (input.Key == Key.D && queue.TryDequeue(out var next))
                Run(next);
        }
    }
}
