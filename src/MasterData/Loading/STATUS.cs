namespace Morvesk;

/// <summary>The step at which the loading of the master data stands, or failed.</summary>
public enum STATUS
{
    NONE,
    DOWNLOAD,
    WRITE,
    DECOMPRESS,
    FROMJSON,
    FINISH,
}
