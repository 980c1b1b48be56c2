namespace Morvesk;

/// <summary>The player's cards.</summary>
public sealed partial class RPCCard(Stage stage) : ServerCalls(stage)
{
    public Routine ProtectionCardAsync(int id, bool isprotection) =>
        Call("card/protectionUserCard", new ProtectionCard { card_id = id, protection = isprotection ? 1 : 0 }, OnUpdateCard);

    /// <summary>Gives up copies of a card for points.</summary>
    public Routine DestroyCardAsync(int id, int num) =>
        Call("card/sellUserCard", new DestroyCard { card_id = id, card_num = num, month = Month }, RPCPc.OnUpdatePC, OnUpdateCard);

    /// <inheritdoc cref="DestroyCardAsync"/>
    public Routine DestroyCardsAsync(params DestroyCards[] cards) =>
        Call("card/sellSelectUserCards", new DestroyCardsParam { month = Month, cards = cards }, RPCPc.OnUpdatePC, OnUpdateCard);

    /// <summary>Gives up all unprotected copies beyond what a deck can hold.</summary>
    public Routine DestroyCardsAsync() =>
        Call("card/sellSurplusUserCards", new DestroySurplusCardsParam { month = Month }, RPCPc.OnUpdatePC, OnUpdateCard);

    /// <summary>Asks how many points the surplus copies would bring; <see cref="GetDestroyPoint"/> has the answer.</summary>
    public Routine GetDestroyCardsPointAsync() => Call("card/getSurplusUserCards");

    /// <summary>Uses up cards to raise another one.</summary>
    public Routine MixCardAsync(int baseid, params DestroyCards[] cards) =>
        Call("card/mixUserCard", new MixCardParam { base_card_id = baseid, cards = cards }, RPCPc.OnUpdatePC, OnUpdateCard);

    /// <summary>Creates copies of a card for points.</summary>
    public Routine CreateCardAsync(int id, int num) =>
        Call("card/buyUserCard", new CreateCard { card_id = id, card_num = num }, RPCPc.OnUpdatePC, OnUpdateCard);

    int Month => DATA.pc?.month ?? 0;
}
