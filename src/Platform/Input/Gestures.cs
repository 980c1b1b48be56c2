using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Turns raw events into presses, clicks and drags and calls their handlers, in an order that screens rely on.</summary>
sealed class Gestures(Stage stage, Pointer pointer)
{
    /// <summary>Taps belong together if they follow each other within this time and distance, but not for longer than a player would wait.</summary>
    const float MaxTapPause = 0.4f, MaxTapDistance = 40, MaxTapSeconds = 2;

    Node? pressed;
    Node? clicked;
    Node? dragged;
    Node? entered;
    bool hasMoved;
    bool isReleasePending;

    /// <summary>What the taps that belong together hit first.</summary>
    Node? intended;
    double lastPressTime;

    public void Step()
    {
        pointer.WasPressed = pointer.WasReleased = false;
        if (isReleasePending && !pointer.ShouldDelayRelease)
            Release();
        var inputs = stage.Inputs.ThisFrame;
        for (var i = 0; i < inputs.Count; i++)
            Handle(inputs[i]);
        Move();
        // The element below a resting finger may move away.
        if (pointer.IsDown)
            Enter(HitTest());
    }

    void Handle(in Input input)
    {
        switch (input.Kind)
        {
            case InputKind.PointerMoved when !isReleasePending:
                // A fast mouse moves many times per frame. Only the last position before another event counts.
                pointer.PixelPosition = input.Position;
                hasMoved = true;
                break;
            case InputKind.PointerPressed when input.Button == PointerButton.Left:
                Press(input.Position);
                break;
            case InputKind.PointerReleased when input.Button == PointerButton.Left && pointer.IsDown:
                MoveTo(input.Position);
                isReleasePending = pointer.ShouldDelayRelease;
                if (!isReleasePending)
                    Release();
                break;
            case InputKind.Wheel when !isReleasePending:
                MoveTo(input.Position);
                TurnWheel(input.Amount);
                break;
            case InputKind.FocusLost:
                Cancel();
                break;
        }
    }

    void Press(Vector2 position)
    {
        Cancel();
        var lastPoint = pointer.PressPoint;
        pointer.PixelPosition = pointer.PressPixelPosition = position;
        pointer.IsDown = pointer.WasPressed = true;
        hasMoved = false;

        var hit = pointer.PressNode = HitTest();
        if (stage.Keyboard.FocusedField is { } field && !pointer.Holds(field.Node))
            stage.Keyboard.FocusedField = null;
        pressed = FindNearest<IPressHandler>(hit);
        clicked = FindNearest<IClickHandler>(hit);
        dragged = FindNearest<IDragHandler>(hit);
        var now = stage.Clock.RealNow;
        if (now - lastPressTime >= MaxTapPause || now - pointer.FirstPressTime >= MaxTapSeconds || Vector2.Distance(pointer.Point, lastPoint) >= MaxTapDistance)
            (intended, pointer.FirstPressTime) = (null, now);
        intended ??= clicked;
        pointer.IsStray = clicked != intended;
        lastPressTime = now;
        Enter(hit);
        Call<IPressHandler>(pressed, static (handler, pointer) => handler.OnPress(pointer));
        Call<IDragHandler>(dragged, static (handler, pointer) => handler.OnPotentialDrag(pointer));
    }

    void MoveTo(Vector2 position)
    {
        hasMoved |= position != pointer.PixelPosition;
        pointer.PixelPosition = position;
        Move();
    }

    void Move()
    {
        if (!hasMoved)
            return;
        hasMoved = false;
        if (!pointer.IsDown)
            return;

        Enter(HitTest());
        if (!pointer.IsDragging && dragged.Alive() is not null && pointer.IsPastThreshold)
            StartDrag();
        if (pointer.IsDragging)
            Call<IDragHandler>(dragged, static (handler, pointer) => handler.OnDrag(pointer));
    }

    void StartDrag()
    {
        pointer.IsDragging = true;
        // A swipe that begins on a button scrolls the list around it and must not click.
        if (clicked != dragged)
            clicked = null;
        if (pressed != dragged)
            EndPress();
        Call<IDragHandler>(dragged, static (handler, pointer) => handler.OnDragStart(pointer));
    }

    void Release()
    {
        var hit = HitTest();
        pointer.IsDown = false;
        pointer.WasReleased = true;
        EndPress();
        if (clicked is not null && clicked == FindNearest<IClickHandler>(hit))
            Call<IClickHandler>(clicked, static (handler, pointer) => handler.OnClick(pointer));
        else if (pointer.IsDragging)
            Call<IDropHandler>(FindNearest<IDropHandler>(hit), static (handler, pointer) => handler.OnDrop(pointer));
        EndGesture();
    }

    /// <summary>Ends the current gesture as if nothing had been hit: an unfinished press must do nothing.</summary>
    void Cancel()
    {
        if (!pointer.IsDown)
            return;
        pointer.IsDown = false;
        EndPress();
        EndGesture();
    }

    void EndPress()
    {
        var node = pressed;
        pressed = null;
        Call<IPressHandler>(node, static (handler, pointer) => handler.OnPressEnd(pointer), isEnd: true);
    }

    void EndGesture()
    {
        if (pointer.IsDragging)
            Call<IDragHandler>(dragged, static (handler, pointer) => handler.OnDragEnd(pointer), isEnd: true);
        Enter(null);
        pointer.IsDragging = pointer.IsStray = pointer.ShouldDelayRelease = isReleasePending = false;
        pointer.PressNode = clicked = dragged = null;
    }

    void Enter(Node? hit)
    {
        pointer.TouchedNode = hit;
        var next = FindNearest<ITouchEnterHandler>(hit);
        if (next == entered)
            return;
        var last = entered;
        entered = next;
        Call<ITouchEnterHandler>(last, static (handler, pointer) => handler.OnTouchExit(pointer), isEnd: true);
        Call<ITouchEnterHandler>(next, static (handler, pointer) => handler.OnTouchEnter(pointer));
    }

    void TurnWheel(float notches)
    {
        pointer.Wheel = notches;
        Call<IWheelHandler>(FindNearest<IWheelHandler>(HitTest()), static (handler, pointer) => handler.OnWheel(pointer));
        pointer.Wheel = 0;
    }

    Node? HitTest() => stage.PaintOrder.HitTest(pointer.Point)?.Node;

    static Node? FindNearest<T>(Node? node)
    {
        for (; node is not null; node = node.Parent)
        {
            foreach (var component in node.Components)
            {
                if (component is T && component.Enabled)
                    return node;
            }
        }
        return null;
    }

    /// <param name="isEnd">Whether the event ends something. Handlers then get it even if they have been hidden or disabled since.</param>
    void Call<T>(Node? node, Action<T, Pointer> handle, bool isEnd = false)
    {
        if (node is null)
            return;
        // By index, because a handler may add or remove components.
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is not T handler || !(isEnd || node.Components[i].IsActive))
                continue;
            try
            {
                handle(handler, pointer);
            }
            catch (Exception error)
            {
                stage.Log.Error($"the pointer on {node}", error);
            }
        }
    }
}
