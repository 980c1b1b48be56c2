using staticdata;

namespace Morvesk;

/// <summary>One card, as large as the screen allows. Its argument is the card's record.</summary>
public sealed class SceneCardImage : SceneBase
{
    readonly CardInformation cardInfo;

    public SceneCardImage(Node node) : base(node)
    {
        var layer = Layer(SceneTweenType.NONE);
        new Image(layer.Inset(0, 0, 0, 0)).Show("", "mask-black");
        cardInfo = new(layer, width: 576);
        layer.RoundButton("Button_Close", "close", Cancel, style: ButtonStyle.Red).At(Anchor.TopRight, -16, -16);
    }

    protected override async Task BeforeInitializeScreen()
    {
        if (Argument is not Card card)
            return;
        cardInfo.Initialize(card.ID, my_card: true);
        await cardInfo.SetCardAsync();
    }
}
