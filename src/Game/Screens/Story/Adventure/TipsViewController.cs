namespace Morvesk;

/// <summary>A piece of parchment that explains a word. A tap anywhere closes it.</summary>
public sealed class TipsViewController : GameComponent
{
    const float Width = 470, Padding = 44;

    readonly Node panel;
    readonly Text tipsText;

    /// <param name="node">Must cover the whole scene.</param>
    public TipsViewController(Node node) : base(node)
    {
        _ = new HitArea(node);
        new Button(node).Clicked += () => TipsActive(false);
        panel = node.Box(Width + 2 * Padding, 0, "Slip");
        tipsText = panel.Panel("panel-parchment", Ground.Kind.Parchment).Paragraph(width: Width, size: 25);
        TipsActive(false);
    }

    public bool IsOpen => Node.Active;

    public void TipsView(int tips_id)
    {
        tipsText.Value = Data.Story.GetStoryTips(tips_id)?.description ?? "UNKOWN";
        panel.Size = new(panel.Size.X, tipsText.GetPreferredHeight(Width) + 2 * Padding);
        SoundManager.PlaySE(SE.OpenMenu);
        TipsActive(true);
    }

    public void TipsActive(bool act) => Node.Active = act;
}
