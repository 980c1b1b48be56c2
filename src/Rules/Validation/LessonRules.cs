namespace QaGameLib.BattleCore;

/// <summary>
/// Plays the scripted part of each tutorial battle. This shows when a change to a card or rule has broken one: the player would be asked to do
/// something impossible, or the opponent would never move.
/// </summary>
static class LessonRules
{
    public static void Check(ValidationContext data)
    {
        // Battles can't run while the master data have other errors.
        if (data.Errors.Count > 0)
            return;
        foreach (var lesson in data.SD.sd_TutorialBattle)
            Play(data, lesson);
    }

    /// <returns>The battle at the point where both sides can play freely.</returns>
    public static QaGameManager Play(ValidationContext data, TutorialBattle lesson)
    {
        var rows = data.SD.sd_TutorialOperation.Where(row => row.tutorial_id == lesson.ID).ToArray();
        var battle = new QaGameManager(data, lesson.Create(data.SD, "player"));
        foreach (var operation in (OpBase[])[new OpGameStart(), new OpMariganReady(), new OpTurnStart()])
            battle.PostOperation(operation);

        for (var i = 0; i < rows.Length; i++)
        {
            var row = rows[i];
            data.Expect(row.dialog_id == 0 || data.SD.sd_DialogTips.Any(tip => tip.ID == row.dialog_id), row, $"names DialogTips {row.dialog_id}, which does not exist");
            if (row.type == TutorialRowType.CHANGE_AI)
                break;
            if ((Actor)row.actor != battle.data.turnPlayer)
            {
                data.Reject(row, $"comes in {battle.data.turnPlayer}'s turn, which no row has ended: lesson {lesson.ID} would wait for ever");
                break;
            }
            if (IsDisplayOnly(row.type))
                continue;
            var operation = row.type switch
            {
                TutorialRowType.FORMATION_ACTIVATE => CreateFormationCall(battle),
                TutorialRowType.HAND_TARGET when i + 1 < rows.Length => CreateTargetedPlay(battle, row, rows[++i]),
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

    static bool IsDisplayOnly(string type) =>
        type is TutorialRowType.DIALOG or TutorialRowType.EMOTE or TutorialRowType.EMOTE_MARKER or TutorialRowType.EMOTE_OTHER_MARKER or TutorialRowType.FORMATION_BUTTON or TutorialRowType.TAP_FIELD or TutorialRowType.TAP_CARD;

    static OpFormation? CreateFormationCall(QaGameManager battle) =>
        battle.data.currentPlayer.ActiveFormations().FirstOrDefault() is { } placement ? new(placement.uid, placement.fid, placement.id) : null;

    /// <summary>The operation that plays the card with the target from the next row.</summary>
    static OpUseCard? CreateTargetedPlay(QaGameManager battle, TutorialOperation play, TutorialOperation choice)
    {
        var ability = battle.data.FindCard(play.uid)?.SelectAbilities().FirstOrDefault();
        var isTargetValid = choice.type == TutorialRowType.TARGET_SELECT && choice.Cell is { } cell && battle.data.FindCard(cell)?.uid == choice.uid;
        return ability is null || !isTargetValid ? null : new(play.uid, play.Cell, new AbilityTargets(ability.sd.ID, [(short)choice.uid]));
    }
}
