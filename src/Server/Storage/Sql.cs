using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>Runs SQL from interpolated strings. The interpolated values become parameters, never part of the SQL, so no value can change the command.</summary>
static class Sql
{
    /// <returns>How many rows changed.</returns>
    public static int Execute(this SqliteConnection db, FormattableString sql)
    {
        using var command = CreateCommand(db, sql);
        return command.ExecuteNonQuery();
    }

    public static List<T> Query<T>(this SqliteConnection db, Func<SqliteDataReader, T> read, FormattableString sql)
    {
        using var command = CreateCommand(db, sql);
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read())
            rows.Add(read(reader));
        return rows;
    }

    /// <summary>The first column of the first row, or the default if there is no row.</summary>
    public static T? Value<T>(this SqliteConnection db, FormattableString sql) =>
        db.Query(reader => reader.IsDBNull(0) ? default : reader.GetFieldValue<T>(0), sql).FirstOrDefault();

    static SqliteCommand CreateCommand(SqliteConnection db, FormattableString sql)
    {
        var command = db.CreateCommand();
        var names = new object[sql.ArgumentCount];
        for (var i = 0; i < names.Length; i++)
        {
            names[i] = $"@p{i}";
            command.Parameters.AddWithValue($"@p{i}", sql.GetArgument(i) ?? DBNull.Value);
        }
        command.CommandText = string.Format(sql.Format, names);
        return command;
    }
}
