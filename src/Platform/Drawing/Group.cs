namespace Morvesk.Platform;

/// <summary>Opacity and input settings for a node and everything below it. They don't affect each other.</summary>
public sealed class Group(Node node) : Component(node)
{
    public float Opacity { get; set; } = 1;

    /// <summary>Whether controls respond. If not, they still catch the pointer.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>If false, the pointer reaches what is behind it.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Whether the groups above have no effect here.</summary>
    public bool IgnoresParents { get; set; }

    internal override bool IsPartOfLook => true;

    public static bool AllowsInteraction(Node node)
    {
        for (Node? at = node; at is not null; at = at.Parent)
        {
            if (at.Get<Group>() is not { Enabled: true } group)
                continue;
            if (!group.Interactable)
                return false;
            if (group.IgnoresParents)
                return true;
        }
        return true;
    }
}
