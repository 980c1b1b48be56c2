namespace Morvesk;

/// <summary>Gold is the usual next step and appears once per screen, red is for what cannot be undone, flat lies on parchment.</summary>
public enum ButtonStyle { Dark, Gold, Red, Flat }
