namespace Morvesk;

// The figure on the stage.
partial class SceneHomeMyPage
{
    const float Tallest = 560, Widest = 490;

    Node? leader;

    async Task ChangeLeader(int cardid)
    {
        if (await SetLeaderImageAsync(cardid) is not null)
            ComeIn();
    }

    /// <summary>Enters from the left, as if led by a puppeteer.</summary>
    void ComeIn()
    {
        if (leader.Alive() is not { } figure)
            return;
        var place = figure.Position.X;
        figure.Position = new(place - 500, 0);
        figure.MoveX(place, 0.5f, Ease.OutCubic);
    }

    /// <summary>Greets the player with a raised weapon.</summary>
    async Task Salute()
    {
        if (leader.Alive()?.Get<Breath>() is not { } breath)
            return;
        breath.Stance = "Skill";
        await Seconds(1.2f);
        breath.Stance = "Idle";
    }

    /// <summary>
    /// Completes when the figure is loaded. Null for leaders who only have a picture, or who were replaced meanwhile.
    /// </summary>
    async Task<Node?> SetLeaderImageAsync(int cardid)
    {
        lastId = cardid;
        leader?.Destroy();
        image.Node.Hide();
        if (Data.Card.GetCardData(cardid) is not { } card)
            return null;

        var puppet = new Puppet(leader = new("Leader", floor)) { HasShadow = true };
        var isPuppet = await puppet.Load(card.AssetBundleCutin(), card.AssetPuppet());
        if (puppet.IsGone)
            return null;
        if (!isPuppet)
        {
            image.Node.Show();
            await image.Load(card.AssetBundleCutin(), card.AssetCutin());
            return null;
        }
        var size = puppet.Measure();
        var scale = Math.Min(Tallest / size.Height, Widest / size.Width);
        leader.Scale = new(scale);
        leader.Position = new(-size.Center.X * scale, 0);
        _ = new Breath(puppet);
        return leader;
    }
}
