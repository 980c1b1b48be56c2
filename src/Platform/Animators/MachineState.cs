namespace Morvesk.Platform;

sealed class MachineState(string name, Motion? motion, string? tag)
{
    /// <summary>A state without a clip ends as soon as it begins.</summary>
    static readonly Motion None = new("");

    public string Name => name;

    public Motion Motion { get; } = motion ?? None;

    public int TagHash { get; } = Hash(tag);

    public List<Exit> Exits { get; } = [];

    static int Hash(string? tag)
    {
        if (string.IsNullOrEmpty(tag))
            return 0;
        var hash = 2166136261;
        foreach (var letter in tag)
            hash = (hash ^ letter) * 16777619;
        // Callers treat everything below 1 as "no tag".
        return (int)(hash & int.MaxValue) | 1;
    }
}
