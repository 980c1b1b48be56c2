namespace Morvesk.Content.Texts.Guidance;

static class ShopHelp
{
    public static readonly HelpMenu Menu = new("Shop, rewards and settings",
        new("What you pay with",
            new("Copper", "You earn it from missions. It buys card packs and goods.", "icon-coin@160"),
            new("Jade", "You get it for play money, and sometimes earn it. It buys nearly everything.", "icon-jade-ring@160"),
            new("Pack tickets", "One ticket, one card pack: Roll of the Drums.", "icon-cards@160"),
            new("Merit", "It comes from cards that you sell. It buys treasures.", "icon-ingot@160")),
        new("Card packs",
            new("Opening", "Drag the orb up into the wheel, then tap the packs. The cards are yours already, so you can skip all of it."),
            new("What the stage tells you", "A golden lamp promises more than a common card, a golden wheel at least a rare one, and a beast that leaps out in all its colours an epic one. " +
                "Signs may be missing, but they never lie."),
            new("Chances", "\"What is inside\" shows how likely each card is.")),
        new("Rewards",
            new("Login bonus", "Every day you log in brings a gift. A day that you miss is not lost: the sheet waits for you."),
            new("Missions", "The daily ones reset at 5:00: take their rewards before that. Battle points wait as long as you need. Deeds wait too, but the next one counts only after you have taken the reward. Some also bring a title that money can't buy."),
            new("The month", "The goals reset at 5:00 on the first day of each month. Take their rewards before that."),
            new("Presents", "Gifts wait in your presents until you take them. The first ones welcome you, and thank you for your first lessons. What you win in stories is yours at once.")),
        new("Settings and data",
            new("Volume", "Music, sounds and voices each have their own volume."),
            new("A smoother picture", "Choose 60 frames a second for smooth movement, or the low resolution if the game stutters."),
            new("Missing pictures", "Choose Refresh on the title screen. The game then downloads everything again. Your cards are safe."),
            new("Another device", "Choose Transfer under Other. It shows how you can go on playing there.")));
}
