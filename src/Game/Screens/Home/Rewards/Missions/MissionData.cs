namespace Morvesk;

/// <summary>A mission as the list shows it: of several rewards, the first.</summary>
/// <param name="mtype">Its kind, from 1, which chooses its sign.</param>
/// <param name="itemText">The task.</param>
/// <param name="expText">The reward's name.</param>
/// <param name="limit">Epoch seconds; 0 for none.</param>
/// <param name="progress_mask">Not 0: the numbers are a secret.</param>
public sealed record MissionData(
    int mid, int mtype, int itemType, int itemId, string itemText, string expText, int itemNum, int status, int progress, int goal, int limit, int progress_mask);
