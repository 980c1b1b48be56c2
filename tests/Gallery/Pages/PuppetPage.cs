namespace Morvesk.Gallery;

/// <summary>Leaders and riders breathe in all their poses, and take another one every two seconds.</summary>
static class PuppetPage
{
    const float Scale = 0.42f;

    static readonly string[] Stances = ["Idle", "Charge", "Combat", "Skill", "Damage", "Death"];

    public static void Build(Node page)
    {
        var grid = page.Grid(190, 290, columns: 3, gap: 10);
        foreach (var card in page.Stage.SD.sd_Card.Where(card => card.attribute is 1 or 301 or 401 or 501).DistinctBy(card => card.name).Take(9))
        {
            var cell = grid.Box(190, 290);
            cell.Label(card.name, 18).At(Anchor.Bottom);
            var puppet = new Puppet(cell.Box(0, 0).At(Anchor.Bottom, 0, 40)) { HasShadow = true };
            puppet.Node.Scale = new(Scale);
            puppet.Run(() => CyclePoses(puppet, card));
        }
    }

    static async Task CyclePoses(Puppet puppet, staticdata.Card card)
    {
        if (!await puppet.Load(card.AssetBundleCutin(), card.AssetPuppet()))
            return;
        var breath = new Breath(puppet);
        for (var i = 0; ; i++)
        {
            breath.Stance = Stances[i % Stances.Length];
            await Seconds(2);
        }
    }
}
