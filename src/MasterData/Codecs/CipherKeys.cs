namespace Lib;

/// <summary>
/// The key texts of <see cref="AES"/>, from cipher-keys.json beside the program. The content server and the game must
/// agree on <see cref="p"/>, all players of one server on <see cref="relay"/>.
/// </summary>
sealed class CipherKeys
{
    public string AesIV128 = "";
    public string AesIV256 = "";
    public string p = "";
    public string relay = "";

    public static CipherKeys Load() =>
        Json.Read<CipherKeys>(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "cipher-keys.json")));
}
