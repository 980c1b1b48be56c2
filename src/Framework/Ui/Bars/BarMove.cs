namespace Morvesk;

/// <summary>How a bar appears or disappears: sliding, or at once for SetIn and SetOut.</summary>
public enum BarMove { None, In, Out, SetIn, SetOut }
