namespace staticdata;

/// <summary>Draws and points by turn order.</summary>
public sealed class TurnSettings : IStaticData
{
    public int ID;
    public TurnSettings_koukou koukou = new();
    public TurnSettings_senkou senkou = new();
}

public sealed class TurnSettings_koukou
{
    public int draw;
    public int pp;
}

public sealed class TurnSettings_senkou
{
    public int draw;
    public int pp;
}
