namespace QaGameLib.BattleCore;

/// <summary>
/// Plays the lessons as far as they are written. Whoever changes a card or a rule learns here that one has broken: the player would be asked for
/// what he cannot do, or wait for an opponent who never moves.
/// </summary>
static class LessonRules
{
    public static void Check(Examination data)
    {
        // A battle cannot be played with data that are wrong elsewhere.
        if (data.Mistakes.Count > 0)
            return;
        foreach (var lesson in data.SD.sd_TutorialBattle)
            Play(data, lesson);
    }

    /// <returns>The battle as it is when both sides may play as they like.</returns>
    public static QaGameManager Play(Examination data, TutorialBattle lesson)
    {
        var rows = data.SD.sd_TutorialOperation.Where(row => row.tutorial_id == lesson.ID).ToArray();
        var battle = new QaGameManager(data, lesson.Create(data.SD, "player"));
        foreach (var operation in (OpBase[])[new OpGameStart(), new OpMariganReady(), new OpTurnStart()])
            battle.PostOperation(operation);

        for (var i = 0; i < rows.Length; i++)
        {
            var row = rows[i];
            data.Expect(row.dialog_id == 0 || data.SD.sd_DialogTips.Any(tip => tip.ID == row.dialog_id), row, $"names the DialogTips {row.dialog_id}, which does not exist");
            if (row.type == RowType.CHANGE_AI)
                break;
            if ((Actor)row.actor != battle.data.turnPlayer)
            {
                data.Reject(row, $"comes in the turn of {battle.data.turnPlayer}, which no row has ended: the lesson {lesson.ID} would wait for ever");
                break;
            }
            if (IsOnlyTold(row.type))
                continue;
            var operation = row.type switch
            {
                RowType.FORMATION_ACTIVATE => Formation(battle),
                RowType.HAND_TARGET when i + 1 < rows.Length => Aimed(battle, row, rows[++i]),
                _ => row.ToOperation(battle),
            };
            if (operation is null || !battle.PostOperation(operation))
            {
                data.Reject(row, $"asks in the lesson {lesson.ID} for a {row.type} of the card {row.uid} that the rules refuse");
                break;
            }
        }
        return battle;
    }

    static bool IsOnlyTold(string type) =>
        type is RowType.DIALOG or RowType.EMOTE or RowType.EMOTE_MARKER or RowType.EMOTE_OTHER_MARKER or RowType.FORMATION_BUTTON or RowType.TAP_FIELD or RowType.TAP_CARD;

    static OpFormation? Formation(QaGameManager battle) =>
        battle.data.currentPlayer.ActiveFormations().FirstOrDefault() is { } placement ? new(placement.uid, placement.fid, placement.id) : null;

    /// <summary>The card, and whom the next row chooses for it.</summary>
    static OpUseCard? Aimed(QaGameManager battle, TutorialOperation play, TutorialOperation choice)
    {
        var ability = battle.data.FindCard(play.uid)?.SelectAbilities().FirstOrDefault();
        var isThere = choice.type == RowType.TARGET_SELECT && choice.Cell is { } cell && battle.data.FindCard(cell)?.uid == choice.uid;
        return ability is null || !isThere ? null : new(play.uid, play.Cell, new AbilityTargets(ability.sd.ID, [(short)choice.uid]));
    }
}
