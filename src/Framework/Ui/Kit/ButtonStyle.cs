namespace Morvesk;

/// <summary>Gold is the usual next step and stands once on a screen, red is for what cannot be undone, flat lies on parchment.</summary>
public enum ButtonStyle { Dark, Gold, Red, Flat }
