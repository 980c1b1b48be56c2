namespace Morvesk;

/// <summary>Argument of <see cref="ScenePurchaseConfirm"/>.</summary>
/// <param name="updateMoney">Updates the calling screen: the server may know a newer amount.</param>
public sealed record ParamPurchaseConfirm(Action updateMoney);
