namespace Morvesk;

/// <summary>Marks the cells that a taunt has closed.</summary>
public interface IClosedPanelView
{
    void ResetView();
}
