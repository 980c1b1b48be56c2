using R3;

namespace Morvesk;

/// <summary>A treasure that can be spent, and the number of copies to spend.</summary>
public sealed class PartsMixMaterial : GameComponent
{
    public const float Height = 136;

    const float Width = 608;
    const int MaxCopies = 10;

    readonly CardInformation card;
    readonly Text name;
    readonly Text number;
    readonly PartsCountNumber count;
    int maxCount;
    int rate;

    /// <param name="onCountChanged">Called whenever the player chooses more copies or fewer.</param>
    public PartsMixMaterial(Node parent, Action onCountChanged) : base(parent.Box(Width, Height, "Material"))
    {
        var row = Node.Panel("panel-parchment", Ground.Kind.Parchment);
        card = new CardInformation(row, width: 78).At(Anchor.Left, 30, 8);
        var textColumn = row.Column(gap: 2).At(Anchor.Left, 124, 2);
        textColumn.Get<Column>()!.Align = new(0, 0.5f);
        name = textColumn.Paragraph("", 206, 21).Aligned(TextAlign.Left);
        (name.Face, name.LineHeight) = (FontFace.Serif, 1.1f);
        number = textColumn.Label("", 22);
        count = new PartsCountNumber(row, onCountChanged).At(Anchor.Right, -22, 4);
    }

    public int GetCount() => count.GetCount();

    /// <summary>What the chosen copies add to the chance, in hundredths of a percent.</summary>
    public int GetRate() => rate * GetCount();

    /// <param name="baseid">The treasure to upgrade. One of its own copies is kept.</param>
    public void Initialize(int cardid, int baseid, int baselevel)
    {
        var entry = RPCCard.GetCardParam(cardid)!;
        maxCount = entry.number.Value - (cardid == baseid ? 1 : 0);
        card.Initialize(cardid, my_card: true);
        card.SetButtonClickEvent();
        card.Node.Name = $"Button_Material_{cardid}";
        _ = card.SetCardAsync();
        (name.Value, number.Value) = (entry.carddata!.name, GetHomeText("CARD_NUM", maxCount));
        count.SetButtonM($"Button_Material_M_{cardid}");
        count.SetButtonP($"Button_Material_P_{cardid}");
        var rates = Array.Find(SD.sd_HoumotsuLot, lot => lot.ID == baselevel)?.mix_lot ?? [];
        rate = entry.carddata.houmotsu_lv > 0 ? rates.ElementAtOrDefault(entry.carddata.houmotsu_lv) : 0;
        // Protected cards can't be spent.
        entry.bookmark.Subscribe(value => count.Initialize(0, value == 0 ? Math.Min(maxCount, MaxCopies) : 0, 0)).DisposeWith(this);
    }
}
