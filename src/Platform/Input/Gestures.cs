using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Turns raw events into presses, clicks and drags and calls their handlers, in an order that screens rely on.</summary>
sealed class Gestures(Stage stage, Pointer pointer)
{
    Node? pressed;
    Node? clicked;
    Node? dragged;
    Node? entered;
    bool hasMoved;
    bool isLifted;

    public void Step()
    {
        pointer.WasPressed = pointer.WasReleased = false;
        if (isLifted && !pointer.IsKept)
            Release();
        var inputs = stage.Inputs.Now;
        for (var i = 0; i < inputs.Count; i++)
            Take(inputs[i]);
        Move();
        // The element below a resting finger may move away.
        if (pointer.IsDown)
            Enter(Hit());
    }

    void Take(in Input input)
    {
        switch (input.Kind)
        {
            case InputKind.PointerMoved when !isLifted:
                // A fast mouse moves many times per frame. Only the last position before another event counts.
                pointer.Position = input.Position;
                hasMoved = true;
                break;
            case InputKind.PointerPressed when input.Button == PointerButton.Left:
                Press(input.Position);
                break;
            case InputKind.PointerReleased when input.Button == PointerButton.Left && pointer.IsDown:
                MoveTo(input.Position);
                isLifted = pointer.IsKept;
                if (!isLifted)
                    Release();
                break;
            case InputKind.Wheel when !isLifted:
                MoveTo(input.Position);
                Turn(input.Amount);
                break;
            case InputKind.FocusLost:
                Cancel();
                break;
        }
    }

    void Press(Vector2 position)
    {
        Cancel();
        pointer.Position = pointer.PressPosition = position;
        pointer.IsDown = pointer.WasPressed = true;
        hasMoved = false;

        var hit = pointer.PressedOn = Hit();
        if (stage.Keyboard.Field is { } field && !pointer.Holds(field.Node))
            stage.Keyboard.Field = null;
        pressed = Nearest<IPress>(hit);
        clicked = Nearest<IClick>(hit);
        dragged = Nearest<IDrag>(hit);
        Enter(hit);
        Call<IPress>(pressed, static (handler, pointer) => handler.OnPress(pointer));
        Call<IDrag>(dragged, static (handler, pointer) => handler.OnPotentialDrag(pointer));
    }

    void MoveTo(Vector2 position)
    {
        hasMoved |= position != pointer.Position;
        pointer.Position = position;
        Move();
    }

    void Move()
    {
        if (!hasMoved)
            return;
        hasMoved = false;
        if (!pointer.IsDown)
            return;

        Enter(Hit());
        if (!pointer.IsDragging && dragged.Alive() is not null && pointer.IsPastThreshold)
            StartDrag();
        if (pointer.IsDragging)
            Call<IDrag>(dragged, static (handler, pointer) => handler.OnDrag(pointer));
    }

    void StartDrag()
    {
        pointer.IsDragging = true;
        // A swipe that begins on a button scrolls the list around it and must not click.
        if (clicked != dragged)
            clicked = null;
        if (pressed != dragged)
            EndPress();
        Call<IDrag>(dragged, static (handler, pointer) => handler.OnDragStart(pointer));
    }

    void Release()
    {
        var hit = Hit();
        pointer.IsDown = false;
        pointer.WasReleased = true;
        EndPress();
        if (clicked is not null && clicked == Nearest<IClick>(hit))
            Call<IClick>(clicked, static (handler, pointer) => handler.OnClick(pointer));
        else if (pointer.IsDragging)
            Call<IDrop>(Nearest<IDrop>(hit), static (handler, pointer) => handler.OnDrop(pointer));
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
        Call<IPress>(node, static (handler, pointer) => handler.OnRelease(pointer), isEnd: true);
    }

    void EndGesture()
    {
        if (pointer.IsDragging)
            Call<IDrag>(dragged, static (handler, pointer) => handler.OnDragEnd(pointer), isEnd: true);
        Enter(null);
        pointer.IsDragging = pointer.IsKept = isLifted = false;
        pointer.PressedOn = clicked = dragged = null;
    }

    void Enter(Node? hit)
    {
        pointer.Over = hit;
        var next = Nearest<IEnter>(hit);
        if (next == entered)
            return;
        var last = entered;
        entered = next;
        Call<IEnter>(last, static (handler, pointer) => handler.OnExit(pointer), isEnd: true);
        Call<IEnter>(next, static (handler, pointer) => handler.OnEnter(pointer));
    }

    void Turn(float notches)
    {
        pointer.Wheel = notches;
        Call<IWheel>(Nearest<IWheel>(Hit()), static (handler, pointer) => handler.OnWheel(pointer));
        pointer.Wheel = 0;
    }

    Node? Hit() => stage.Painting.Hit(pointer.Point)?.Node;

    static Node? Nearest<T>(Node? node)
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
