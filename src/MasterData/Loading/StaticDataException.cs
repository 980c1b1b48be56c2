namespace Morvesk;

/// <summary>The master data could not be brought up to date. Trying again may help, since a damaged file is downloaded again.</summary>
public sealed class StaticDataException(string message, Exception cause) : Exception(message, cause)
{
    /// <summary>The dialog that reports this to the player.</summary>
    public const string DialogId = "SD_DOWNLOAD_ERROR";
}
