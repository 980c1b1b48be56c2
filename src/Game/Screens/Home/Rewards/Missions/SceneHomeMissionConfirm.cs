namespace Morvesk;

/// <summary>What the taken missions have brought.</summary>
public sealed class SceneHomeMissionConfirm(Node node) : ReceiptScreen(node, "MISSION_RECEIPT_TITLE", "MISSION_RECEIPT_MESSAGE", SE.TurnPage);
