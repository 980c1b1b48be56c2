namespace Morvesk;

/// <summary>What the taken presents have brought.</summary>
public sealed class SceneHomePresentConfirm(Node node) : ReceiptScreen(node, "PRESENT_RECEIPT_TITLE", "PRESENT_RECEIPT_MESSAGE", SE.Cancel);
