using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>The database schema, as a list of migrations that starts from an empty file.</summary>
static class Schema
{
    /// <summary>Never change or move a migration that a server has run. Add new ones at the end, even after a merge.</summary>
    static readonly string[] migrations =
    [
        """
        CREATE TABLE player (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            rank_points INTEGER AS (record ->> 'RankPoints') STORED,
            master_points INTEGER AS (record ->> 'MasterPoints') STORED,
            battle_points INTEGER AS (record ->> 'BattlePoints') STORED,
            record TEXT NOT NULL -- Player as JSON; comes last, so that rankings need not read it
        ) STRICT;
        INSERT INTO sqlite_sequence (name, seq) VALUES ('player', 100000000); -- player codes have nine digits

        CREATE VIEW standing AS
            SELECT id AS player, 1 AS board, 0 AS leader, rank_points AS score FROM player
            UNION ALL SELECT id, 2, 0, master_points FROM player
            UNION ALL SELECT id, 5, 0, battle_points FROM player
            UNION ALL SELECT player.id, 3, value ->> 'Leader', value ->> 'BattlePoints' FROM player, json_each(record, '$.Leaders');

        CREATE TABLE device (
            id TEXT PRIMARY KEY, -- digest of the UUID, which alone opens the player's account
            player INTEGER REFERENCES player
        ) STRICT, WITHOUT ROWID;

        CREATE TABLE session (
            id TEXT PRIMARY KEY,
            device TEXT NOT NULL REFERENCES device,
            opened INTEGER NOT NULL
        ) STRICT, WITHOUT ROWID;

        CREATE TABLE answer ( -- to calls that changed something, for the case that the game did not hear them
            player INTEGER NOT NULL REFERENCES player,
            call TEXT NOT NULL,
            method TEXT NOT NULL,
            given INTEGER NOT NULL,
            result TEXT NOT NULL,
            PRIMARY KEY (player, call, method)
        ) STRICT;

        CREATE TABLE deck_code (
            code TEXT PRIMARY KEY,
            deck TEXT NOT NULL -- user_decks as JSON
        ) STRICT, WITHOUT ROWID;

        CREATE TABLE transfer_code (
            id TEXT PRIMARY KEY, -- digest of the code
            player INTEGER NOT NULL REFERENCES player,
            expires INTEGER NOT NULL
        ) STRICT, WITHOUT ROWID;
        """,
        """
        CREATE TABLE battle ( -- until it is booked
            id TEXT PRIMARY KEY,
            data TEXT NOT NULL, -- version of the master data and the rules by which it is fought
            start TEXT NOT NULL -- battle_init_data as JSON
        ) STRICT, WITHOUT ROWID;

        CREATE TABLE operation ( -- of the battles against the computer, as far as they are reported
            battle TEXT NOT NULL REFERENCES battle,
            place INTEGER NOT NULL,
            kind INTEGER NOT NULL,
            fields TEXT NOT NULL,
            PRIMARY KEY (battle, place)
        ) STRICT, WITHOUT ROWID;
        """,
        """
        CREATE INDEX session_by_age ON session (opened);
        CREATE INDEX answer_by_age ON answer (given);
        """,
        """
        DROP VIEW standing;
        ALTER TABLE player DROP COLUMN rank_points;
        ALTER TABLE player DROP COLUMN master_points;
        ALTER TABLE player DROP COLUMN battle_points;

        CREATE TABLE standing ( -- on the boards, as each month left it
            player INTEGER NOT NULL,
            month INTEGER NOT NULL,
            board INTEGER NOT NULL,
            part INTEGER NOT NULL, -- tells several boards of one kind apart
            score INTEGER NOT NULL,
            PRIMARY KEY (player, month, board, part)
        ) STRICT, WITHOUT ROWID;
        CREATE INDEX standing_by_score ON standing (month, board, part, score, player);

        CREATE TABLE face ( -- what others see of a player
            player INTEGER PRIMARY KEY REFERENCES player,
            name TEXT NOT NULL,
            emblem INTEGER NOT NULL,
            title INTEGER NOT NULL,
            rank INTEGER NOT NULL,
            last_login INTEGER NOT NULL
        ) STRICT;
        INSERT INTO face SELECT id, record ->> 'Name', record ->> 'Emblem', record ->> 'Title', record ->> 'Rank', record ->> 'LastLogin'
            FROM player WHERE json_valid(record);
        """,
        """
        UPDATE player SET record = json_remove(json_set(record, '$.LastSeen', coalesce(record ->> 'LastLogin', 0)), '$.LastLogin')
            WHERE json_valid(record);
        ALTER TABLE face RENAME COLUMN last_login TO last_seen;
        """,
        """
        UPDATE player SET record = json_remove(json_set(record, '$.Story.Won',
                json(iif(record ->> '$.Story.IsBattleWon', json_array(record ->> '$.Story.Stage'), '[]'))), '$.Story.IsBattleWon')
            WHERE json_valid(record);
        """,
    ];

    public static void Update(SqliteConnection db)
    {
        using var transaction = db.BeginTransaction();
        var version = db.Value<long>($"PRAGMA user_version");
        if (version > migrations.Length)
            throw new InvalidDataException($"{db.DataSource} was written by a newer version of the server.");

        foreach (var step in migrations[(int)version..].Append($"PRAGMA user_version = {migrations.Length}"))
        {
            using var command = db.CreateCommand();
            command.CommandText = step;
            command.ExecuteNonQuery();
        }
        transaction.Commit();
    }
}
