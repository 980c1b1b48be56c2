namespace Morvesk;

/// <summary>Something that a <see cref="Timeline"/> does at its time.</summary>
abstract class TimelineItem
{
    /// <summary>Seconds for which it goes on; 0 for what happens once. It may become known only when it begins.</summary>
    public float Duration { get; protected set; }

    public abstract void Fire();

    /// <summary>In every frame while it goes on.</summary>
    /// <param name="time">Seconds since it began.</param>
    public virtual void Update(float time)
    {
    }
}
