namespace Morvesk.Platform;

/// <summary>Opacity and input settings for a node and everything below it. They don't affect each other.</summary>
public sealed class Group(Node node) : Component(node)
{
    public float Opacity { get; set; } = 1;

    /// <summary>Whether controls respond. If not, they still catch the pointer.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>Whether it catches the pointer. If not, the pointer reaches what is behind it.</summary>
    public bool BlocksInput { get; set; } = true;

    /// <summary>Whether the groups above have no effect here.</summary>
    public bool IgnoresParents { get; set; }

    internal override bool IsLook => true;

    /// <summary>Whether a control on this node may react.</summary>
    public static bool LetsReact(Node node)
    {
        for (Node? at = node; at is not null; at = at.Parent)
        {
            if (at.Get<Group>() is not { Enabled: true } group)
                continue;
            if (!group.TakesInput)
                return false;
            if (group.IgnoresParents)
                return true;
        }
        return true;
    }
}
