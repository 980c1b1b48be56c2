namespace Morvesk;

/// <summary>
/// Tells a server that runs elsewhere by which rules this game plays. Everybody builds the game himself, and the referee would take the moves
/// of an older one for cheating.
/// </summary>
sealed class RulesMark(Stage stage)
{
    DATAPOOL? data;
    Task<string> mark = Task.FromResult("");

    /// <summary>Works it out on another thread, once for all master data that come into force.</summary>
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
