using System.Numerics;

namespace Morvesk.Gallery;

/// <summary>Sends a copy of something from one point to another, where a copy of something else appears as it arrives.</summary>
sealed class ObjectMoveTest(Node node, Node obj, Node obj2, Node fromPoint, Node toPoint) : MiddleClick(node)
{
    const float WaitTime = 2, WaitTime_AfterSpawn_Obj = 1, MoveTime = 2, Obj_StayTime = 1;

    /// <summary>Above 0 it speeds up on its way.</summary>
    public float EaseValue { get; init; }

    public override void Press() => Run(async () =>
    {
        await Seconds(WaitTime);
        var (from, to) = (fromPoint.Position, toPoint.Position);
        var moving = Spawn(obj, from);
        await Seconds(WaitTime_AfterSpawn_Obj);
        for (var progress = 0f; progress < 1; progress += Stage.Clock.Delta / MoveTime + progress * EaseValue)
        {
            moving.Position = Vector2.Lerp(from, to, progress);
            await NextFrame;
        }
        moving.Destroy();
        Spawn(obj2, to).Destroy(Obj_StayTime);
    });

    Node Spawn(Node template, Vector2 place)
    {
        var copy = template.CopyLook(Node);
        copy.Position = place;
        copy.Show();
        return copy;
    }
}
