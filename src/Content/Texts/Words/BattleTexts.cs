namespace Morvesk.Content.Texts.Words;

/// <summary>Everything that is written on the screen while a battle runs.</summary>
static class BattleTexts
{
    public static readonly (string Id, string Text)[] All =
    [
        // Opening hand
        ("MARIGAN_EXPLAIN", "Tap the cards that you want to exchange."),
        ("MARIGAN_SELECTING", "Your opponent is choosing."),
        ("MARIGAN_SELECT", "Your opponent has chosen."),
        ("MARIGAN_SELECT_WAIT", "Your hand is ready."),
        ("MARIGAN_NOT_CHANGE", "Your opponent keeps every card."),
        ("MARIGAN_END", "Your opponent exchanges {0}."),
        ("ORDER_FIRST", "You go first"),
        ("ORDER_SECOND", "Your opponent begins"),
        ("WAIT_OPPONENT", "Waiting for your opponent"),

        // Whose turn it is
        ("TURN_MINE", "Turn {0} · Yours"),
        ("TURN_OTHER", "Turn {0} · Opponent"),
        ("TURN_COUNT", "{0} of {1}"),
        ("TURN_PUZZLE", "Win this turn"),

        // Cards in the hand
        ("PP", "Points"),
        ("CARD_DEPARTURE", "Send out"),
        ("CARD_USE", "Play"),
        ("PP_LACK", "Not enough points"),
        ("NOT_HAND", "Not in your hand"),
        ("SAME_UNIT_ID", "Already on the field"),
        ("MAX_UNIT", "No room: ten at most"),
        ("NO_PLACE", "No room: move ahead"),

        // For a card or unit dropped where it cannot go
        ("BEYOND_FRONT", "Beyond your front line"),
        ("CELL_TAKEN", "That place is taken"),
        ("NO_GROUND", "Nobody can stand there"),
        ("MUST_REST", "Rests this turn"),
        ("CANNOT_MOVE", "Cannot move now"),
        ("TAUNTED", "Must attack the taunter"),
        ("NO_LEADERS", "Leaders stay off this row"),
        ("WAY_BLOCKED", "The way is blocked"),
        ("NOWHERE_TO_SHOOT", "No free cell to shoot from"),
        ("OUT_OF_REACH", "Out of reach"),

        // Board and aiming
        ("FIELD_BOUNCE_DECK", "Break through!"),
        ("FIELD_TURN_BACK", "Only riders break through"),
        ("FIELD_DIES", "On a rampage: dies there"),
        ("FIELD_DECK_EMPTY", "No card to draw: you lose"),
        ("FIELD_NEXT_PP", "Next turn +{0}"),
        ("UNITSTATUS_DETAIL_RANGE", "Reach"),
        ("FORCAST_FIRST", "First"),
        ("FORCAST_LAST", "Second"),
        ("FORCAST_TAP", "Strike? Tap again"),
        ("FORCAST_DROP", "Strike? Let go"),
        ("TAP_AGAIN", "Tap again"),
        ("TARGET_SELECT_UNIT", "Choose a target: {0} to go"),
        ("TARGET_SELECT_PANEL", "Choose a cell: {0} to go"),
        ("TARGET_TRASH_CARD", "Cards to discard: {0}"),

        // Whose skill awakens
        ("SKILL_OF_ENEMY", "The enemy's card says:\n{0}"),

        // Formations
        ("FORMATION_BUTTON_ACCEPT", "Form up"),
        ("FORMATION_BUTTON_REFUSE", "Not now"),
        ("FORMATION_BUTTO_END", "Done"),
        ("FORMATION_DISABLE_TURN", "No formation this turn."),

        // Menu
        ("GAME_MENU", "Menu"),
        ("GAME_MENU_RETIRE", "Retire"),
        ("GAMEMENU_BACK", "Back"),
        ("GAMEMENU_SKIP", "Skip"),
        ("GAMEMENU_YES", "Skip"),
        ("GAMEMENU_NO", "Stay"),
        ("RETIRE_CHECK", "Leave the field?"),
        ("RETIRE_CHECK_TEXT", "You lose the battle, and it counts for no mission."),
        ("RETIRE_BUTTON", "Retire"),
        ("SKIP_TEXT", "This lesson ends here and counts as won."),
        ("GAMEMENU_CARDDETAIL_TITLE", "Skills and states"),
        ("MENU_WETHER", "Weather"),

        // A lost connection
        ("NET_PLAYER_ERROR", "Your connection is lost."),
        ("NET_ENEMY_ERROR", "Your opponent's connection is lost."),
        ("NET_OUTTIME", "{0} s left"),

        // The server's verdict
        ("CHEAT_WON", "Your opponent's game broke the rules. You have won."),
        ("CHEAT_LOST", "The server could not confirm your moves, so you have lost."),

        // Battle log: the face of the card is beside each line. The past tense suits singular and plural names alike.
        ("LOG_UNIT_USE", "{0} took the field."),
        ("LOG_SPELL_USE", "{0} came into play."),
        ("LOG_ATTACK", "Struck {0}."),
        ("LOG_ABILITY_DAMAGE", "{0} lost {1} health."),
        ("LOG_DEAD", "{0} fell."),
        ("LOG_EFFECT_AWAKE", "{0} took effect."),
        ("LOG_STATE_ADD", "Received {0}."),
        ("LOG_HAND_RETURN", "{0} joined the hand."),
        ("LOG_CARD_KEPT", "A card joined the hand."),
        ("LOG_DECK_RETURN", "{0} returned to the deck."),
        ("LOG_CAME_BACK", "{0} broke through and returned to the deck."),
        ("LOG_TURNED_BACK", "{0} turned back. Only riders break through."),
        ("LOG_MARIGAN_BACK", "First cards exchanged: {0}."),
        ("LOG_MASS_EFFECT", "{0} struck."),
        ("LOG_DAMAGE", "{0} health lost."),
        ("LOG_CARD_USE", "{0} came into play."),
        ("LOG_UNIT_MOVE", "{0} moved to {1}, {2}."),
        ("LOG_UNIT_ATTACK", "{0} hit {1} for {2}."),
        ("LOG_UNIT_DEAD", "{0} fell."),
    ];
}
