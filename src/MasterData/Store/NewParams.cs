namespace Morvesk;

/// <summary>The things of one kind that carry a NEW mark.</summary>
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
