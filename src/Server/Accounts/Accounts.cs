using System.Security.Cryptography;
using Lib;
using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>Maps devices to players, within one transaction.</summary>
/// <remarks>Whoever knows a device's UUID or a transfer code owns the account, so only their digests are kept.</remarks>
sealed class Accounts(SqliteConnection db, DateTimeOffset now)
{
    static readonly TimeSpan sessionLifetime = TimeSpan.FromDays(30), codeLifetime = TimeSpan.FromDays(7);

    /// <returns>The id of the new session.</returns>
    public string OpenSession(string uuid)
    {
        var device = Digest(uuid);
        db.Execute($"INSERT OR IGNORE INTO device (id) VALUES ({device})");
        db.Execute($"DELETE FROM session WHERE opened < {(now - sessionLifetime).ToUnixTimeSeconds()}");

        var session = RandomNumberGenerator.GetHexString(32, lowercase: true);
        db.Execute($"INSERT INTO session (id, device, opened) VALUES ({session}, {device}, {now.ToUnixTimeSeconds()})");
        return session;
    }

    /// <summary>A session in use doesn't expire.</summary>
    /// <returns>Whether the session is valid.</returns>
    public bool TryRenewSession(string session)
    {
        var opened = db.Value<long>($"SELECT opened FROM session WHERE id = {session} AND opened >= {(now - sessionLifetime).ToUnixTimeSeconds()}");
        if (opened == 0)
            return false;
        if (opened < now.AddDays(-1).ToUnixTimeSeconds()) // or every call would write
            db.Execute($"UPDATE session SET opened = {now.ToUnixTimeSeconds()} WHERE id = {session}");
        return true;
    }

    /// <returns>A code with which another device can take over the player; null if the device has no player.</returns>
    public string? CreateTransferCode(string uuid)
    {
        var player = db.Value<long>($"SELECT player FROM device WHERE id = {Digest(uuid)}");
        if (player == 0)
            return null;

        var code = ReadableCode.Random();
        // The previous code stays valid: a player who wrote it down may reopen the page, and close it before the new one arrives.
        db.Execute($"""
            DELETE FROM transfer_code WHERE expires < {now.ToUnixTimeSeconds()}
                OR player = {player} AND id <> (SELECT id FROM transfer_code WHERE player = {player} ORDER BY expires DESC LIMIT 1)
            """);
        db.Execute($"INSERT INTO transfer_code (id, player, expires) VALUES ({Digest(code)}, {player}, {(now + codeLifetime).ToUnixTimeSeconds()})");
        return code;
    }

    /// <summary>Moves a player to this device. The old device starts over with a new player.</summary>
    /// <returns>Whether the code is valid.</returns>
    public bool Transfer(string uuid, string code)
    {
        var device = Digest(uuid);
        var player = db.Value<long>(
            $"DELETE FROM transfer_code WHERE id = {Digest(ReadableCode.TrimAndUppercase(code))} AND expires >= {now.ToUnixTimeSeconds()} RETURNING player");
        if (player == 0)
            return false;

        db.Execute($"DELETE FROM transfer_code WHERE player = {player}");
        db.Execute($"UPDATE device SET player = NULL WHERE player = {player}");
        db.Execute($"INSERT INTO device (id, player) VALUES ({device}, {player}) ON CONFLICT DO UPDATE SET player = excluded.player");
        return true;
    }

    static string Digest(string secret) => SHA256.HashData(secret.GetBytes()).GetStringBit();
}
