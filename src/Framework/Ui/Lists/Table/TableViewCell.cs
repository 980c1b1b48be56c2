namespace Morvesk;

/// <summary>A row of a <see cref="TableViewController{T}"/>.</summary>
public abstract class TableViewCell<T>(Node node) : GameComponent(node)
{
    internal const int None = -1;

    /// <summary>Index of the row in the data that the cell shows.</summary>
    public int DataIndex { get; internal set; } = None;

    public abstract void UpdateContent(T item);
}
