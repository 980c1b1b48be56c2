namespace Morvesk;

/// <summary>How a bar comes or goes: sliding, or at once where it is set.</summary>
public enum BarMove { None, In, Out, SetIn, SetOut }
