namespace Morvesk.Platform;

/// <summary>One value that a <see cref="Motion"/> animates.</summary>
abstract class Track
{
    public abstract Owner? FindTarget(Node root);

    public abstract void Apply(Owner target, float time);
}

sealed class Track<T>(string name, Action<T, float> set, Keyframe[] keys) : Track where T : Owner
{
    public override Owner? FindTarget(Node root)
    {
        var node = name == "" ? root : root.Find(name);
        return node as T ?? (Owner?)node?.Get<T>();
    }

    public override void Apply(Owner target, float time) => set((T)target, Keyframe.ValueAt(time, keys));
}
