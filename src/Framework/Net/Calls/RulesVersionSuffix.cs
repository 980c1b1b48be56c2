namespace Morvesk;

/// <summary>
/// Tells a server elsewhere which rules this game plays by. Everybody builds their own copy, and the referee would take the moves
/// of an older one for cheating.
/// </summary>
sealed class RulesVersionSuffix(Stage stage)
{
    DATAPOOL? data;
    Task<string> suffix = Task.FromResult("");

    /// <summary>Computes the suffix on another thread, once for each set of master data. On the built-in server it is empty.</summary>
    public Task<string> Compute()
    {
        if (!stage.CurrentServer.IsRemote)
            return Task.FromResult("");
        if (data != stage.SD)
        {
            var sd = data = stage.SD;
            suffix = Task.Run(() => "+" + QaGameAI.RulesFingerprint.Compute(sd));
        }
        return suffix;
    }
}
