namespace QaGameLib.BattleCore;

/// <summary>
/// Plays the scripted part of each tutorial battle. This shows when a change to a card or rule has broken one: the player would be asked to do
/// something impossible, or the opponent would never move.
/// </summary>
static class LessonRules
{
    public static void Check(Examination data)
    {
        // Battles can't run while the master data have other errors.
        if (data.Mistakes.Count > 0)
            return;
        foreach (var lesson in data.SD.sd_TutorialBattle)
            Play(data, lesson);
    }

    /// <returns>The battle at the point where both sides can play freely.</returns>
    public static QaGameManager Play(Examination data, TutorialBattle lesson)
    {
        var rows = data.SD.sd_TutorialOperation.Where(row => row.tutorial_id == lesson.ID).ToArray();
        var battle = new QaGameManager(data, lesson.Create(data.SD, "player"));
        foreach (var operation in (OpBase[])[new OpGameStart(), new OpMariganReady(), new OpTurnStart()])
            battle.PostOperation(operation);

        for (var i = 0; i < rows.Length; i++)
        {
            var row = rows[i];
            data.Expect(row.dialog_id == 0 || data.SD.sd_DialogTips.Any(tip => tip.ID == row.dialog_id), row, $"names DialogTips {row.dialog_id}, which does not exist");
            if (row.type == RowType.CHANGE_AI)
                break;
            if ((Actor)row.actor != battle.data.turnPlayer)
            {
                data.Reject(row, $"comes in {battle.data.turnPlayer}'s turn, which no row has ended: lesson {lesson.ID} would wait for ever");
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
                data.Reject(row, $"asks in lesson {lesson.ID} for a {row.type} of card {row.uid} that the rules refuse");
                break;
            }
        }
        return battle;
    }

    static bool IsOnlyTold(string type) =>
        type is RowType.DIALOG or RowType.EMOTE or RowType.EMOTE_MARKER or RowType.EMOTE_OTHER_MARKER or RowType.FORMATION_BUTTON or RowType.TAP_FIELD or RowType.TAP_CARD;

    static OpFormation? Formation(QaGameManager battle) =>
        battle.data.currentPlayer.ActiveFormations().FirstOrDefault() is { } placement ? new(placement.uid, placement.fid, placement.id) : null;

    /// <summary>The operation that plays the card with the target from the next row.</summary>
    static OpUseCard? Aimed(QaGameManager battle, TutorialOperation play, TutorialOperation choice)
    {
        var ability = battle.data.FindCard(play.uid)?.SelectAbilities().FirstOrDefault();
        var isThere = choice.type == RowType.TARGET_SELECT && choice.Cell is { } cell && battle.data.FindCard(cell)?.uid == choice.uid;
        return ability is null || !isThere ? null : new(play.uid, play.Cell, new AbilityTargets(ability.sd.ID, [(short)choice.uid]));
    }
}
