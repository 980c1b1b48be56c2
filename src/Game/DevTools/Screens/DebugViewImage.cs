namespace Morvesk;

/// <summary>Leafs through all cards, with their numbers, words and pictures.</summary>
sealed partial class DebugViewImage : SceneBase
{
    const int VersionWithoutPictures = 2;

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
        idText.Value = $"ID: {card.ID}";
        pictureIdText.Value = $"GRAID: {card.gra_id}";
        (nameText.Value, readingText.Value, flavourText.Value) = (card.name, card.name_yomi, card.flavortext);
        Image[] images = [thumbImage, cardImage, cutinImage];
        foreach (var image in images)
            image.Node.Active = card.version != VersionWithoutPictures;
        if (card.version == VersionWithoutPictures)
            return;
        // A picture that loads late never replaces a newer one.
        _ = thumbImage.Load(card.AssetBundleThumb(), card.AssetThumb());
        _ = cardImage.Load(card.AssetBundleCard(), card.AssetCard());
        _ = cutinImage.Load(card.AssetBundleCutin(), card.AssetCutin());
    }

    void Step(int offset)
    {
        index = (index + offset + SD.sd_Card.Length) % SD.sd_Card.Length;
        UpdateImage();
    }

    void ToggleEnlarged(Enlarged picture)
    {
        status = status == picture ? Enlarged.None : picture;
        var (card, cutin) = status switch
        {
            Enlarged.Card => (1.5f, 0.5f),
            Enlarged.Cutin => (0.7f, 1),
            _ => (1, 0.5f),
        };
        (cardNode.Scale, cutinNode.Scale) = (new(card, card, 1), new(cutin, cutin, 1));
        zoomBackgroundNode.Active = status != Enlarged.None;
        flavourNode.Active = status == Enlarged.Card;
        // The other picture stays above the background, so that a tap can switch to it.
        Node[] raised = status switch
        {
            Enlarged.Card => [zoomBackgroundNode, cutinNode, flavourNode, cardNode],
            Enlarged.Cutin => [zoomBackgroundNode, cardNode, cutinNode],
            _ => [],
        };
        foreach (var part in raised)
            part.MoveToFront();
    }
}
