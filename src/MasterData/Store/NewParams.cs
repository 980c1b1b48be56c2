namespace Morvesk;

/// <summary>The ids of one kind of thing that carry a NEW mark.</summary>
public sealed class NewParams
{
    public List<int> ids = [];
}

public enum NEWID
{
    CARD,
    STAGE,
    DECK,
}
