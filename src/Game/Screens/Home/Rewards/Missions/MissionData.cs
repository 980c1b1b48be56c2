namespace Morvesk;

/// <summary>A mission as shown in the list, with only the first of its rewards.</summary>
/// <param name="mtype">Its kind, from 1, which determines the icon.</param>
/// <param name="itemText">The task.</param>
/// <param name="expText">The reward's name.</param>
/// <param name="limit">Epoch seconds; 0 for none.</param>
/// <param name="progress_mask">If not 0, the progress is secret.</param>
public sealed record MissionData(
    int mid, int mtype, int itemType, int itemId, string itemText, string expText, int itemNum, int status, int progress, int goal, int limit, int progress_mask);
