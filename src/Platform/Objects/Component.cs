namespace Morvesk.Platform;

/// <summary>
/// Gives a node its behaviour. Constructing one attaches it to its node, so the constructor is the "created" hook: layouts are
/// built there. The other hooks run from the first frame in which the component is active, except
/// <see cref="OnDestroy"/> and <see cref="OnCopied"/>.
/// </summary>
public abstract class Component : Owner
{
    bool isOn;

    protected Component(Node node) : base(node.Stage)
    {
        Node = node;
        if (node.IsGone)
            End();
        else
            Attach();
    }

    public Node Node { get; private set; }

    /// <summary>Switches only this component on or off, independently of its node.</summary>
    public bool Enabled
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Stage.PaintOrder.Invalidate();
            UpdateActiveState();
        }
    } = true;

    public bool IsActive => Enabled && !IsGone && Node.ActiveInTree;

    internal bool IsStarted { get; private set; }

    /// <summary>Whether it only affects how its node looks, so that copies of the look include it.</summary>
    internal virtual bool IsPartOfLook => false;

    /// <summary>Removes this component; its node stays.</summary>
    public void Destroy()
    {
        if (IsGone)
            return;
        End();
        UpdateActiveState();
        Stage.Guard($"destroying {this}", OnDestroy);
        Node.Detach(this);
    }

    public override string ToString() => $"{GetType().Name} of {Node.Name}";

    /// <summary>Called once, in the first frame in which it is active, before its first update.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnUpdate() { }

    protected virtual void OnLateUpdate() { }

    /// <summary>Called before <see cref="OnStart"/>, then whenever it becomes active again.</summary>
    protected virtual void OnEnable() { }

    protected virtual void OnDisable() { }

    protected virtual void OnDestroy() { }

    /// <summary>Called on a copy, to drop what it must not share with the original, such as buffers.</summary>
    protected virtual void OnCopied() { }

    /// <summary>Only for <see cref="HookRunner"/>: each call runs <see cref="OnStart"/> again.</summary>
    internal void Begin()
    {
        IsStarted = true;
        UpdateActiveState();
        Stage.Guard($"starting {this}", OnStart);
    }

    internal void Update() => OnUpdate();

    internal void LateUpdate() => OnLateUpdate();

    internal void UpdateActiveState()
    {
        var isActive = IsActive;
        if (!IsStarted || isOn == isActive)
            return;
        isOn = isActive;
        if (isActive)
            Stage.Guard($"enabling {this}", OnEnable);
        else
            Stage.Guard($"disabling {this}", OnDisable);
    }

    internal void CopyTo(Node node)
    {
        var copy = (Component)MemberwiseClone();
        copy.ForgetSubscriptions();
        copy.Node = node;
        copy.IsStarted = copy.isOn = false;
        copy.OnCopied();
        copy.Attach();
    }

    void Attach()
    {
        Node.Attach(this);
        Stage.Hooks.Add(this);
    }
}
