namespace Morvesk;

/// <summary>One showing of the dialog: what it says, what a tap on each of its parts does, and how it ended.</summary>
sealed class DialogOpening(string noticeId, string title, string message)
{
    readonly TaskCompletionSource ended = new();

    public string Title => title;

    public string Message => message;

    /// <summary>Of the buttons on the left, in the middle and on the right. An empty one hides its button, an underscore makes it red.</summary>
    public string[] Labels { get; init; } = ["", "", ""];

    public int Sound { get; init; }

    /// <summary>By the names of the elements. What is missing here does nothing.</summary>
    public Dictionary<string, DialogAction> Actions { get; } = [];

    /// <summary>The dialog whose place this one took. Whoever waits for that one now waits for this one.</summary>
    public DialogOpening? Replaced { get; set; }

    public DialogChoice Choice { get; set; }

    /// <summary>What the tapped part did. Its error belongs to those who wait for the dialog.</summary>
    public Routine? Work { get; set; }

    public Task Ended => ended.Task;

    public string NoticeId => noticeId;

    public void End()
    {
        ended.SetResult();
        if (Replaced is not { } older)
            return;
        // The answer to another question must not count.
        if (older.NoticeId == NoticeId)
            (older.Choice, older.Work) = (Choice, Work);
        older.End();
    }
}
