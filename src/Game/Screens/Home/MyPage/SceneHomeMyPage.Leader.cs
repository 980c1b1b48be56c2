namespace Morvesk;

// The figure on the stage.
partial class SceneHomeMyPage
{
    const float MaxHeight = 560, MaxWidth = 490;

    Node? leader;

    async Task ShowLeader(int cardid)
    {
        if (await SetLeaderImageAsync(cardid) is not null)
            SlideInLeader();
    }

    /// <summary>Enters from the left, as if led by a puppeteer.</summary>
    void SlideInLeader()
    {
        if (leader.Alive() is not { } figure)
            return;
        var targetX = figure.Position.X;
        figure.Position = new(targetX - 500, 0);
        figure.MoveX(targetX, 0.5f, Ease.OutCubic);
    }

    /// <summary>Greets the player with a raised weapon.</summary>
    async Task PlayGreetingAnimation()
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
        currentCardId = cardid;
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
        var size = puppet.GetBounds();
        var scale = Math.Min(MaxHeight / size.Height, MaxWidth / size.Width);
        leader.Scale = new(scale);
        leader.Position = new(-size.Center.X * scale, 0);
        _ = new Breath(puppet);
        return leader;
    }
}
