namespace Morvesk.Platform;

public enum TextAlign { Left, Center, Right }

public enum TextRise { Top, Middle, Bottom }
