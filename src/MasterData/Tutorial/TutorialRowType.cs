namespace Morvesk;

/// <summary>The kinds of rows in a tutorial script, for player and opponent. See <see cref="staticdata.TutorialOperation"/>.</summary>
public static class TutorialRowType
{
    public const string
        // Messages. The player continues when ready.
        DIALOG = nameof(DIALOG), // a page of tips
        EMOTE = nameof(EMOTE), // a speech, with the cells lit that it is about
        EMOTE_MARKER = nameof(EMOTE_MARKER), // the same
        EMOTE_OTHER_MARKER = nameof(EMOTE_OTHER_MARKER), // a speech that keeps the cells that are lit already

        // Buttons.
        END_BUTTON = nameof(END_BUTTON),
        FORMATION_BUTTON = nameof(FORMATION_BUTTON),
        FORMATION_ACTIVATE = nameof(FORMATION_ACTIVATE),

        // Taps.
        TAP_FIELD = nameof(TAP_FIELD), // a cell with a unit on it
        TAP_CARD = nameof(TAP_CARD),
        TARGET_SELECT = nameof(TARGET_SELECT),

        // Drags of a card, and of a unit.
        HAND = nameof(HAND),
        HAND_TARGET = nameof(HAND_TARGET), // a card that needs a target: the next row is its TARGET_SELECT
        FIELD = nameof(FIELD),
        FIELD_MOVE = nameof(FIELD_MOVE),
        FIELD_ATTACK = nameof(FIELD_ATTACK),
        FIELD_DIRECTATTACK = nameof(FIELD_DIRECTATTACK), // shoots from where it stands
        FIELD_INDIRECTATTACK = nameof(FIELD_INDIRECTATTACK), // moves, then shoots

        /// <summary>From here on both sides play as they like.</summary>
        CHANGE_AI = nameof(CHANGE_AI);
}
