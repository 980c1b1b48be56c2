namespace Morvesk;

/// <summary>A purchase for which the player is asked to confirm.</summary>
/// <param name="costidx">The index of the chosen price.</param>
/// <param name="costnum">The price per item.</param>
/// <param name="action">Starts the purchase. The question closes at once, so longer work must run on the calling screen.</param>
public sealed record ParamShopConfirm(int itemid, string itemname, int itemnum, int costidx, int costtype, int costid, int costnum, Action? action = null);
