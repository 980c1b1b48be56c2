namespace Morvesk;

/// <summary>Marks the cells that a taunt has blocked.</summary>
public interface IClosedPanelView
{
    void ResetView();
}
