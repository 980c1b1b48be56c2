namespace Morvesk;

/// <summary>
/// Tells a server elsewhere which rules this game plays by. Everybody builds their own copy, and the referee would take the moves
/// of an older one for cheating.
/// </summary>
sealed class RulesMark(Stage stage)
{
    DATAPOOL? data;
    Task<string> mark = Task.FromResult("");

    /// <summary>Computes the mark on another thread, once for each set of master data.</summary>
    public Task<string> Find()
    {
        if (stage.CurrentServer.IsElsewhere && data != stage.SD)
        {
            var sd = data = stage.SD;
            mark = Task.Run(() => "+" + QaGameAI.RulesMark.Of(sd));
        }
        return mark;
    }
}
