namespace Morvesk;

/// <summary>One showing of the dialog: what it says, what a tap on each of its parts does, and how it ended.</summary>
sealed class DialogOpening(string noticeId, string title, string message)
{
    readonly TaskCompletionSource ended = new();

    public string Title => title;

    public string Message => message;

    /// <summary>For the left, middle and right button. An empty label hides its button, one that starts with an underscore makes it red.</summary>
    public string[] Labels { get; init; } = ["", "", ""];

    public int Sound { get; init; }

    /// <summary>By the names of the tapped elements. Elements without an action do nothing.</summary>
    public Dictionary<string, DialogAction> Actions { get; } = [];

    /// <summary>The dialog whose place this one took. Whoever waits for that one now waits for this one.</summary>
    public DialogOpening? Replaced { get; set; }

    public DialogChoice Choice { get; set; }

    /// <summary>The routine that the tapped part has started. Its error goes to those who wait for the dialog.</summary>
    public Routine? ActionRoutine { get; set; }

    public Task Ended => ended.Task;

    public string NoticeId => noticeId;

    public void End()
    {
        ended.SetResult();
        if (Replaced is not { } older)
            return;
        // The answer to another question must not count.
        if (older.NoticeId == NoticeId)
            (older.Choice, older.ActionRoutine) = (Choice, ActionRoutine);
        older.End();
    }
}
