namespace Morvesk;

// An event that is handled never reaches the lists around it. So entering, dragging and dropping have components of their own, to be switched off.
public sealed partial class CustomButtonEvent
{
    sealed class EnterHandler(CustomButtonEvent events) : Component(events.Node), ITouchEnterHandler
    {
        public void OnTouchEnter(Pointer pointer)
        {
            if (events.use_OnPointerEnter)
                events.ButtonManager.OnPointerEnter(events.sendobject, events.GetRoot());
        }

        public void OnTouchExit(Pointer pointer)
        {
            if (events.use_OnPointerExit)
                events.ButtonManager.OnPointerExit(events.sendobject, events.GetRoot());
        }
    }

    sealed class DragHandler(CustomButtonEvent events) : Component(events.Node), IDragHandler
    {
        public void OnPotentialDrag(Pointer pointer)
        {
            if (events.use_OnInitializePotentialDrag)
                events.ButtonManager.OnInitializePotentialDrag(events.sendobject, events.GetRoot(), pointer);
        }

        public void OnDragStart(Pointer pointer)
        {
            if (events.use_OnBeginDrag)
                events.ButtonManager.OnBeginDrag(events.sendobject, events.GetRoot(), pointer);
        }

        public void OnDrag(Pointer pointer)
        {
            if (events.use_OnDrag)
                events.ButtonManager.OnDrag(events.sendobject, events.GetRoot(), pointer);
        }

        public void OnDragEnd(Pointer pointer)
        {
            if (events.use_OnEndDrag)
                events.ButtonManager.OnEndDrag(events.sendobject, events.GetRoot(), pointer);
        }
    }

    sealed class DropHandler(CustomButtonEvent events) : Component(events.Node), IDropHandler
    {
        public void OnDrop(Pointer pointer) => events.ButtonManager.OnDrop(events.sendobject, events.GetRoot(), pointer);
    }
}
