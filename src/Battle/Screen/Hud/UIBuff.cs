namespace Morvesk;

/// <summary>A number that rises over a unit when it gains something or loses attack.</summary>
sealed class UIBuff : Component
{
    const float RiseHeight = 60, RiseSeconds = 0.68f, SecondsToRead = 1.19f, FadeSeconds = 0.204f;

    readonly Group cg;
    readonly Text buffText;

    public UIBuff(Node parent) : base(new("Buff", parent))
    {
        cg = new(Node);
        buffText = Node.Label("", 44);
        buffText.Outline = new(Colours.Lacquer, 4);
    }

    /// <summary>Ends when the number has faded.</summary>
    /// <param name="buff">Whether the amount is a gain.</param>
    public async Task ActionAsync(int amount, bool buff)
    {
        buffText.Value = $"{(buff ? '+' : '−')}{amount}";
        buffText.Tint = buff ? Color.Hex(0x9BE8A4) : Color.Hex(0xFF9C8C);
        (cg.Opacity, buffText.Node.Position) = (1, new(0, -RiseHeight));
        Node.MoveToFront();
        _ = buffText.Node.MoveY(0, RiseSeconds, Ease.InSine);
        await Seconds(SecondsToRead);
        _ = cg.Fade(0, FadeSeconds);
        await Seconds(FadeSeconds);
    }
}
