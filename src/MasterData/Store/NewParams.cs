namespace Morvesk;

/// <summary>The ids of the things of one kind that have a NEW mark.</summary>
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
