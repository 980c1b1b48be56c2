namespace Morvesk;

/// <summary>Argument of <see cref="ScenePurchaseConfirm"/>.</summary>
/// <param name="updateMoney">Shows the opener's amount anew: the server may know better.</param>
public sealed record ParamPurchaseConfirm(Action updateMoney);
