namespace Morvesk;

public sealed partial class RPCs
{
    public Routine PresentListAsync() => Call("Present/getUserPresentList");

    public Routine PresentReceiptAsync(params int[] present_ids) =>
        Call("Present/receiveUserPresent", new PresentReceipt { present_ids = present_ids }, RPCCard.OnUpdateCard);

    /// <summary>Puts some presents into the box, for developers.</summary>
    public Routine TestPresentAddAsync() => Call("Present/testPresent");

    public Routine MissionListAsync() => Call("Mission/getMissions");

    public Routine MissionReceiptAsync(params int[] mission_ids) =>
        Call("Mission/getMissionReward", new MissionReceipt { mission_ids = mission_ids }, RPCCard.OnUpdateCard);
}
