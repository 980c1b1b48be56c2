namespace Morvesk;

/// <summary>The step that loading the master data has reached, or failed at.</summary>
public enum STATUS
{
    NONE,
    DOWNLOAD,
    WRITE,
    DECOMPRESS,
    FROMJSON,
    FINISH,
}
