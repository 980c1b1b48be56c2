namespace Morvesk;

/// <summary>A present that was received.</summary>
public sealed class user_present_history : user_present;
