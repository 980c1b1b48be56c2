namespace Morvesk;

// The figure on the stage.
partial class SceneHomeMyPage
{
    const float Tallest = 560, Widest = 490;

    Node? leader;

    /// <summary>Another one comes in from the left, as a puppet player would lead him.</summary>
    async Task ChangeLeader(int cardid)
    {
        if (await SetLeaderImageAsync(cardid) is not { } figure)
            return;
        var place = figure.Position.X;
        figure.Position = new(place - 500, 0);
        await figure.MoveX(place, 0.5f, Ease.OutCubic);
    }

    /// <summary>
    /// Ends when the figure stands there. There is none for who is only shown as a picture, or has left for another one by then.
    /// </summary>
    async Task<Node?> SetLeaderImageAsync(int cardid)
    {
        lastid = cardid;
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
