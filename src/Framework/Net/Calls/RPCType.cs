namespace Lib;

/// <summary>How a call is encoded.</summary>
public enum RPCType
{
    /// <summary>Encrypted, within an account session.</summary>
    Vostra,

    /// <summary>As Base64 text, while there is no session yet.</summary>
    Base64,
}
