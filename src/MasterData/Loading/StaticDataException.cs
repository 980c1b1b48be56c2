namespace Morvesk;

/// <summary>The master data could not be brought up to date. Loading once more may help: a damaged file is fetched again.</summary>
public sealed class StaticDataException(string message, Exception cause) : Exception(message, cause)
{
    /// <summary>The dialog that tells the player.</summary>
    public const string NoticeId = "SD_DOWNLOAD_ERROR";
}
