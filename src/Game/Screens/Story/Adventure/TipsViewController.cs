namespace Morvesk;

/// <summary>A piece of parchment that explains a word. A tap anywhere closes it.</summary>
public sealed class TipsViewController : GameComponent
{
    const float Width = 470, Edge = 44;

    readonly Node slip;
    readonly Text tipsText;

    /// <param name="node">Must cover the whole scene.</param>
    public TipsViewController(Node node) : base(node)
    {
        _ = new Zone(node);
        new Button(node).Clicked += () => TipsActive(false);
        slip = node.Place(Width + 2 * Edge, 0, "Slip");
        tipsText = slip.Covered("panel-parchment", Ground.Kind.Parchment).Sentence(width: Width, size: 25);
        TipsActive(false);
    }

    public bool IsOpen => Node.Active;

    public void TipsView(int tips_id)
    {
        tipsText.Value = Data.Story.GetStoryTips(tips_id)?.description ?? "UNKOWN";
        slip.Size = new(slip.Size.X, tipsText.WantedHeight(Width) + 2 * Edge);
        SoundManager.PlaySE(SE.OpenMenu);
        TipsActive(true);
    }

    public void TipsActive(bool act) => Node.Active = act;
}
