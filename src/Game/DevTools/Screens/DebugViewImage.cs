namespace Morvesk;

/// <summary>Leafs through all cards, with their numbers, words and pictures.</summary>
sealed partial class DebugViewImage : SceneBase
{
    /// <summary>Cards of this version have no pictures.</summary>
    const int WithoutPictures = 2;

    enum Enlarged { None, Card, Cutin }

    int index;
    Enlarged status;

    protected override Task BeforeInitializeScreen()
    {
        UpdateImage();
        return Task.CompletedTask;
    }

    public void UpdateImage()
    {
        var card = SD.sd_Card[index];
        textid.Value = $"ID: {card.ID}";
        textgraid.Value = $"GRAID: {card.gra_id}";
        (textname.Value, textkana.Value, textflaver.Value) = (card.name, card.name_yomi, card.flavortext);
        Image[] images = [imagethumb, imagecard, imagecutin];
        foreach (var image in images)
            image.Node.Active = card.version != WithoutPictures;
        if (card.version == WithoutPictures)
            return;
        // A picture that comes late never takes the place of a newer one.
        _ = imagethumb.Load(card.AssetBundleThumb(), card.AssetThumb());
        _ = imagecard.Load(card.AssetBundleCard(), card.AssetCard());
        _ = imagecutin.Load(card.AssetBundleCutin(), card.AssetCutin());
    }

    void Turn(int by)
    {
        index = (index + by + SD.sd_Card.Length) % SD.sd_Card.Length;
        UpdateImage();
    }

    void Enlarge(Enlarged which)
    {
        status = status == which ? Enlarged.None : which;
        var (card, cutin) = status switch
        {
            Enlarged.Card => (1.5f, 0.5f),
            Enlarged.Cutin => (0.7f, 1),
            _ => (1, 0.5f),
        };
        (rtcard.Scale, rtcutin.Scale) = (new(card, card, 1), new(cutin, cutin, 1));
        rtbg.Active = status != Enlarged.None;
        rtflaver.Active = status == Enlarged.Card;
        // The other picture stays within reach, so that one can go from one to the other.
        Node[] raised = status switch
        {
            Enlarged.Card => [rtbg, rtcutin, rtflaver, rtcard],
            Enlarged.Cutin => [rtbg, rtcard, rtcutin],
            _ => [],
        };
        foreach (var part in raised)
            part.MoveToFront();
    }
}
