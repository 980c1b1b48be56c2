namespace Morvesk;

/// <summary>A purchase that the player is asked about once more.</summary>
/// <param name="costidx">Which of the prices.</param>
/// <param name="costnum">The price of one.</param>
/// <param name="action">Buys it. The question closes at once, so what takes time belongs to the screen that asked.</param>
public sealed record ParamShopConfirm(int itemid, string itemname, int itemnum, int costidx, int costtype, int costid, int costnum, Action? action = null);
