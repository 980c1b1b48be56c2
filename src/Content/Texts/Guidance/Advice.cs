using staticdata;

namespace Morvesk.Content.Texts.Guidance;

/// <summary>Tips for waiting times: to read during a download, as pictures between two screens.</summary>
static class Advice
{
    const int Downloading = 0, Loading = 1;

    /// <summary>Id of the first tip for loading screens. The first loading screen of a run shows this one.</summary>
    const int FirstLoadingTip = 10001;

    static readonly (string Picture, string Name, string Text)[] Tips =
    [
        ("tip_bodyguard", "Save your leader", "When a leader falls, the battle is over. Keep yours out of the enemy's reach."),
        ("tip_solo", "Push the front line", "Your foremost unit draws the line. Behind it you can place new units. Don't run past enemies that you can strike down at no loss."),
        ("tip_cost", "Points do not keep", "What you do not spend this turn is gone in the next. Pay for the biggest unit first, then for small ones."),
        ("tip_spear", "Spears stop horses", "Spearmen strike first against riders. A rider who has fallen cannot strike back."),
        ("tip_cavalry", "Riders do not wait", "Cavalry can move as soon as it is played. When it reaches the far edge, it breaks through."),
        ("tip_archer", "Arrows from behind", "Only those who shoot as far can strike back at archers. Let yours shoot before others strike."),
        ("tip_eye", "An empty cell?", "Units in ambush cannot be seen. Walk into one, and it strikes first."),
        ("tip_formation", "Stand together", "Put your units where a formation wants them, and the formation button lights up. Its effect can turn a battle, but each works only once."),
        ("tip_cards", "Nine in the hand", "A tenth card is lost as soon as you draw it. Play one first."),
        ("tip_cards", "Count your cards", "If you must draw from an empty deck, you lose. Cavalry that breaks through returns to the deck."),
        ("tip_burning", "Stay out of the fire", "Burning ground hurts whoever stands on it when a turn ends, friend or foe. It dies down with every turn."),
        ("tip_rain", "Look at the sky", "The weather affects both sides, but it does not hurt every army alike. The menu shows it."),
        ("tip_retry", "The first cards", "Before the battle you can exchange cards, once. Strong ones are worth keeping."),
        ("tip_treasure", "Four treasures", "Nobody takes more than four treasures to battle. Mix enough copies of the same one, and it gains a level."),
        ("tip_leader", "The second in command", "Your sub-leader stands on the field from the beginning. Choose one who helps in the first turns."),
        ("tip_ingot", "Too many copies?", "Sell the ones that no deck can use. They bring merit, and merit buys treasures."),
        ("tip_chat", "Your leader can talk", "Tap your own face during a battle to say something to your opponent."),
    ];

    public static Tips[] All => [.. CreateRows(Downloading, 1), .. CreateRows(Loading, FirstLoadingTip)];

    static IEnumerable<Tips> CreateRows(int type, int firstId) => Tips.Select((tip, index) => new Tips
    {
        ID = firstId + index, type = type, sort = index + 1, gra_id = tip.Picture, name = tip.Name, message = tip.Text, version = 1,
    });
}
