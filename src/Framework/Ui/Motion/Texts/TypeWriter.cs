using System.Text.RegularExpressions;

namespace Morvesk;

/// <summary>
/// Writes a message letter by letter: <c>writer.dispMessage = words; await writer.MessageTypeWriter();</c>. Marked-up words appear
/// all at once.
/// </summary>
public partial class TypeWriter(Text messageText) : GameComponent(messageText.Node)
{
    /// <summary>The whole message.</summary>
    public string dispMessage { get; set; } = "";

    /// <summary>Seconds for a letter.</summary>
    public float advSpeed { get; set; } = 0.02f;

    /// <summary>Set it to show the rest at once.</summary>
    public bool msgEnd { get; set; }

    /// <summary>Pauses the writing for as long as it is set.</summary>
    public bool isStop { get; set; }

    /// <summary>Index of the next letter.</summary>
    protected int midx { get; set; }

    /// <summary>What has been written so far.</summary>
    protected string message { get; set; } = "";

    /// <summary>Clears the text.</summary>
    public virtual Task Init()
    {
        msgEnd = false;
        messageText.Value = "";
        return Task.CompletedTask;
    }

    /// <summary>Writes the message, and ends when all of it is visible.</summary>
    public async Task MessageTypeWriter()
    {
        (message, midx) = ("", 0);
        while (midx < dispMessage.Length)
        {
            await StopAdv();
            if (msgEnd)
            {
                await DispAllMessage();
                break;
            }
            await ITagSkip();
            if (midx < dispMessage.Length)
                message += dispMessage[midx++];
            Show();
            if (midx < dispMessage.Length)
                await Seconds(advSpeed);
        }
        EndTypeWriter();
    }

    public virtual Task DispAllMessage()
    {
        (messageText.Value, messageText.MaxVisibleLength) = (dispMessage, int.MaxValue);
        return Task.CompletedTask;
    }

    public Task StopAdv() => Until(() => !isStop);

    /// <summary>Takes marked-up words from the message as a whole, when some begin here.</summary>
    public virtual Task ITagSkip()
    {
        if (dispMessage[midx] == '<' && MarkupRegex().Match(dispMessage, midx) is { Success: true } markup)
        {
            message += markup.Value;
            midx += markup.Length;
        }
        return Task.CompletedTask;
    }

    /// <summary>Writes the rest at once. It also runs when all is written.</summary>
    public virtual void EndTypeWriter() => msgEnd = true;

    /// <summary>Lays out the rest of the message invisibly, so that no half-written word moves to the next line.</summary>
    void Show()
    {
        messageText.Value = message;
        var writtenLength = messageText.Length;
        (messageText.Value, messageText.MaxVisibleLength) = (message + dispMessage[midx..], midx < dispMessage.Length ? writtenLength : int.MaxValue);
    }

    /// <summary>Matches up to the last closing tag of the line, or else to the first ones further down, and on while tags follow.</summary>
    [GeneratedRegex(@"\G(?:<.*>.*</.*>|(?s:<[^<>]+>.*?(?:</[^<>]+>)+))+")]
    private static partial Regex MarkupRegex();
}
