namespace Morvesk.Gallery;

/// <summary>All motions of all kinds of troops, as they are seen on the board.</summary>
static class ActingPage
{
    const float Scale = 0.26f, Lunge = 40;

    static readonly string[] Triggers = ["idle", "charge", "combat", "skill", "damage", "death"];

    public static void Build(Node page)
    {
        var table = page.Column(gap: 0);
        var header = table.Box(630, 30).Row(gap: 0);
        foreach (var trigger in Triggers)
            header.Box(105, 30).Label(trigger, 18);
        foreach (var card in page.Stage.SD.sd_Card.Where(card => card.bushou_id > 0).DistinctBy(card => card.attribute).OrderBy(card => card.attribute))
        {
            var row = table.Box(630, 126).Row(gap: 0);
            foreach (var trigger in Triggers)
            {
                var place = row.Box(105, 126);
                place.Run(() => Act(place, card, trigger));
            }
        }
    }

    static async Task Act(Node parent, staticdata.Card card, string trigger)
    {
        var puppet = new Puppet(new Node("Puppet", parent) { Anchor = Anchor.Bottom, Position = new(0, 8), Scale = new(Scale) });
        if (!await puppet.Load(card.AssetBundleCutin(), $"{card.gra_id}_board"))
            return;
        var animator = new PuppetAnimator(puppet);
        _ = new Follower(puppet.Node, animator);
        while (true)
        {
            animator.Trigger(trigger);
            await Seconds(trigger == "charge" ? 1.2f : 1.6f);
            animator.Trigger("idle");
            await Seconds(0.5f);
        }
    }

    /// <summary>Lets its blows carry it forward.</summary>
    sealed class Follower(Node node, PuppetAnimator animator) : Component(node)
    {
        protected override void OnLateUpdate() => Node.Position = Node.Position with { X = animator.LungeFraction * Lunge };
    }
}
