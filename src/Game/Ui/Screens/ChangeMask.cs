namespace Morvesk;

/// <summary>The curtain that falls before one stack of screens and rises before the next. Tips hang on it.</summary>
sealed class ChangeMask : Cover
{
    readonly Image curtain;
    readonly LoadingTips tips;

    public ChangeMask(Node parent) : base(parent, "SceneMask", DrawingOrder.ChangeMask)
    {
        curtain = new(new Node("Curtain", Node).Fill());
        curtain.Load("", "curtain");
        tips = new(Node);
    }

    /// <summary>Ends when the new screen may be loaded behind it.</summary>
    public async Task Fall(string next, string last)
    {
        tips.Follow(next);
        // Into a battle the curtain of the tips screen goes on.
        if (next == SceneName.SceneGame)
            return;

        tips.Hide();
        var isBlack = next == SceneName.SceneBoot || (next == SceneName.SceneTitle && last == SceneName.SceneBoot);
        curtain.Tint = isBlack ? Color.Black : Color.White;
        // The same screen again changes without a show.
        var isSeen = isBlack || next != last;
        Raise(isSeen ? 1 : 0);
        if (isSeen && !isBlack)
            await tips.Show();
    }
}
