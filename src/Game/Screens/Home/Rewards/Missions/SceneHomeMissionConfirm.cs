namespace Morvesk;

/// <summary>The rewards of the claimed missions.</summary>
public sealed class SceneHomeMissionConfirm(Node node) : ReceiptScreen(node, "MISSION_RECEIPT_TITLE", "MISSION_RECEIPT_MESSAGE", SE.TurnPage);
