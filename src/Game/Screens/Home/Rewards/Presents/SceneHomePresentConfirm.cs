namespace Morvesk;

/// <summary>The content of the presents that were taken.</summary>
public sealed class SceneHomePresentConfirm(Node node) : ReceiptScreen(node, "PRESENT_RECEIPT_TITLE", "PRESENT_RECEIPT_MESSAGE", SE.Cancel);
