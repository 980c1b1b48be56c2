using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Lessons;

/// <summary>Plays the scripted part of a lesson, then lets the pupil choose.</summary>
sealed class LessonTrial(DATAPOOL data, TutorialBattle lesson)
{
    readonly ValidationContext rules = new(data);

    /// <returns>The outcome, and the health that the pupil's leader has left.</returns>
    public (bool IsWon, int Code, int Turns, int Health) Play(Func<Choice[], Random, Choice?> pupil, int seed)
    {
        var battle = LessonRules.Play(rules, lesson);
        var (state, random) = (battle.data, new Random(seed));
        while (!state.isGameEnd)
        {
            var operation = state.turnPlayer == Actor.PLAYER
                ? pupil(GetChoices(battle, random), random)?.Operation
                : new NewAI(battle, Actor.ENEMY).DoOperation();
            if (operation is null || !battle.PostOperation(operation))
                battle.PostOperation(new OpTurnEnd(state.currentPlayer.uid));
        }
        var end = battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END);
        return (end.user == Actor.PLAYER, state.resultCode, (state.currentTurn + 1) / 2, state.players[Actor.PLAYER].leader.HP());
    }

    /// <summary>Shuffles the choices, so that no pupil prefers the left side.</summary>
    static Choice[] GetChoices(QaGameManager battle, Random random)
    {
        Choice[] choices = [.. Moves.GetAll(battle).Select(move => move.Operation switch
        {
            OpMove step => new Choice(step, step.u, step.p, battle.data.FindCard(step.p) is not null),
            OpIndirectAttack shot => new Choice(shot, shot.u, battle.data.FindCard(shot.tid)!.pos, true),
            OpUseCard play => new Choice(play, play.u, play.p, false),
            OpFormation call => new Choice(call, call.uid, battle.data.FindCard(call.uid)!.pos, false),
            var other => throw new InvalidOperationException($"Nobody knows what a pupil thinks of {other}."),
        })];
        random.Shuffle(choices);
        return choices;
    }
}
