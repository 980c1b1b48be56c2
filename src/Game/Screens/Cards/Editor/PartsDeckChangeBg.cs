namespace Morvesk;

/// <summary>The name of a deck beside its leader's face.</summary>
public sealed class PartsDeckChangeBg : GameComponent
{
    readonly Text textdeckname;
    readonly Image leaderimage;

    public PartsDeckChangeBg(Node place) : base(place)
    {
        leaderimage = place.Picture(74, 74).At(Anchor.Left, -6);
        textdeckname = place.Label("", 25).Within(146).At(Anchor.Left, 76);
    }

    /// <summary>Ends when the picture is there.</summary>
    public async Task Initialize(user_decks paramdeck)
    {
        SetName(paramdeck.deck_name);
        if (Data.Card.GetCardData(paramdeck.general_card_id) is { } leader)
            await leaderimage.Load(leader.AssetBundleThumb(), leader.AssetThumb() + "_own");
    }

    public void SetName(string name) => textdeckname.Value = name;
}
