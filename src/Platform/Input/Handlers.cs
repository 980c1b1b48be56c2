namespace Morvesk.Platform;

// Handlers for pointer events. An event goes to the topmost visual below the pointer, then up through its parents: the nearest node
// with a handler gets it, and there every component that has one. A handler that waits starts a routine: Run(Open).

public interface IPressHandler
{
    void OnPress(Pointer pointer);

    /// <summary>The press has ended, or has been cancelled because another component handles the drag.</summary>
    void OnPressEnd(Pointer pointer) { }
}

/// <summary>Pressed and released on the same element. Comes after the release and before the end of a drag.</summary>
public interface IClickHandler
{
    void OnClick(Pointer pointer);
}

/// <summary>
/// All events of a drag go to the element where it began. They may be passed on, as in <c>scroll.OnDrag(pointer)</c>, and ended there
/// before the finger is lifted.
/// </summary>
public interface IDragHandler
{
    /// <summary>Pressed: a drag may follow.</summary>
    void OnPotentialDrag(Pointer pointer) { }

    /// <summary>Moved farther than <see cref="Pointer.DragThreshold"/>.</summary>
    void OnDragStart(Pointer pointer) { }

    void OnDrag(Pointer pointer);

    /// <summary>Also when the drag is cancelled; <see cref="Pointer.WasReleased"/> is false then.</summary>
    void OnDragEnd(Pointer pointer) { }
}

/// <summary>Something dragged from elsewhere was dropped here.</summary>
public interface IDropHandler
{
    void OnDrop(Pointer pointer);
}

/// <summary>The finger is put down here or slides here, also during a drag. A mouse without a pressed button doesn't count.</summary>
public interface ITouchEnterHandler
{
    void OnTouchEnter(Pointer pointer);

    /// <summary>The finger has slid off, or the press has ended.</summary>
    void OnTouchExit(Pointer pointer) { }
}

/// <summary>The wheel turned, by <see cref="Pointer.Wheel"/>.</summary>
public interface IWheelHandler
{
    void OnWheel(Pointer pointer);
}
