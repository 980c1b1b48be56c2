namespace Morvesk;

/// <summary>How the parts of a screen come in: at once, fading in, or also from the right.</summary>
public enum SceneTweenType { NONE, DEFAULT, SLIDE }
