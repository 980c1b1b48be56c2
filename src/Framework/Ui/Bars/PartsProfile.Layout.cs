namespace Morvesk;

partial class PartsProfile
{
    readonly Text copperText;
    readonly Text jadeText;

    public PartsProfile(Node node) : base(node, Anchor.StretchTop, height: 100, hiddenY: 100, time: 0.25f, hidesWhenOut: true)
    {
        var bar = rtpanel.Panel("profile-bar", Ground.Kind.Lacquer);
        bar.RoundButton("Button_Purchase", "plus", Purchase, size: 76).At(Anchor.Right, -14, 2);
        var purse = bar.Column(gap: 4).At(Anchor.Right, -104, 4);
        copperText = purse.Counter("coin");
        jadeText = purse.Counter("jade-ring");
    }
}
