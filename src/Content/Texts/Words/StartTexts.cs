namespace Morvesk.Content.Texts.Words;

/// <summary>Texts from the launch until the player has a name.</summary>
static class StartTexts
{
    public static readonly (string Id, string Text)[] All =
    [
        ("TITLE_TERM", "Terms of use"),
        ("TITLE_DATA_TRANSFER", "Transfer"),
        ("INQUIRY_BUTTON", "Support"),

        ("TITLE_PLAYER_NAME", "Your name"),
        ("TYPE_HERE", "Type here..."),
        ("MESSAGE_PLAYER_NAME", "What should your troops call you?"),
        ("CAUTION_PLAYER_NAME", "Up to {0} characters. You can change it later."),
    ];
}
