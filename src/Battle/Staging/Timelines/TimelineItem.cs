namespace Morvesk;

/// <summary>An item that a <see cref="Timeline"/> runs at its time.</summary>
abstract class TimelineItem
{
    /// <summary>The item's length in seconds; 0 for a single event. It may be unknown until the item starts.</summary>
    public float Duration { get; protected set; }

    public abstract void Fire();

    /// <summary>Called in every frame while the item runs.</summary>
    /// <param name="time">Seconds since the item started.</param>
    public virtual void Update(float time)
    {
    }
}
