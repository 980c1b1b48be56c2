namespace Morvesk.Server;

/// <summary>The presents that the player can take, and those already taken. Latest first.</summary>
sealed class PresentBox
{
    /// <summary>The maximum number of entries in any history on screen.</summary>
    public const int MaxHistoryLength = 200;

    public List<user_present> Waiting = [];
    public List<user_present_history> Taken = [];
    public int NextId = 1;

    public void Add(string text, int kind, int id, int number, int now) => Waiting.Insert(0, new user_present
    {
        present_id = NextId++, present_text = text, item_type = kind, item_id = id, item_num = number, create_time = now,
    });

    public user_present[] GetValid(int now) => [.. Waiting.Where(present => !present.IsExpired(now))];

    public void MarkAsTaken(user_present present, int now)
    {
        Waiting.Remove(present);
        Taken.Insert(0, new user_present_history
        {
            present_id = present.present_id,
            present_text = present.present_text,
            item_type = present.item_type,
            item_id = present.item_id,
            item_num = present.item_num,
            receive_flg = 1,
            receive_limit = present.receive_limit,
            create_time = present.create_time,
            receive_time = now,
        });
        if (Taken.Count > MaxHistoryLength)
            Taken.RemoveAt(MaxHistoryLength);
    }
}

static class PresentTime
{
    public static bool IsExpired(this user_present present, int now) => present.receive_limit != 0 && present.receive_limit < now;
}
