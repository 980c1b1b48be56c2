using System.Numerics;

namespace Morvesk;

/// <summary>The scene of a fight: two troops in front of the field of the battle.</summary>
sealed class BattleSceneManager : CloseUpStage
{
    /// <summary>Seconds between drawing a bow and releasing the arrow.</summary>
    const float Draw = 0.2f;

    readonly Node strips;
    readonly StripCutin playerCutin, enemyCutin;

    public BattleSceneManager(Node node) : base(node)
    {
        strips = Shown("Strips", Node);
        (playerCutin, enemyCutin) = (Strip(-150), Strip(150));

        StripCutin Strip(float y)
        {
            var strip = strips.Place(900, 250);
            (strip.Position, strip.Angle) = (new(0, y), 4);
            _ = new BattleWipe_H(strip, strips.Get<Group>()!);
            return new(strip);
        }
    }

    public Troop Player { get; private set; } = null!;
    public Troop Enemy { get; private set; } = null!;

    /// <summary>Speed of all figures; 1 is normal.</summary>
    public float Pace { set => (Player.Pace, Enemy.Pace) = (value, value); }

    /// <summary>Turns all but a falling leader into dark shapes.</summary>
    public float Shade { set => (Player.Shade, Enemy.Shade) = (value, value); }

    /// <summary>Ends when everything is visible.</summary>
    public async Task SetPlayerData(Troop player, Troop enemy)
    {
        (Player, Enemy) = (player, enemy);
        OwnPlaque.Show(player.Unit, player.Before);
        OtherPlaque.Show(enemy.Unit, enemy.Before);
        List<Task> loads = [SetCutsceneBack(), player.Load(), enemy.Load()];
        if (player.IsFallenLeader || enemy.IsFallenLeader)
            loads.AddRange([playerCutin.Show(player.Unit.GetCardData(), right: true), enemyCutin.Show(enemy.Unit.GetCardData(), right: false)]);
        await All(loads);
        if (!LocalStore.GetSimpleStage())
            Burst.Play(new("Weather", Sky), Skies.Seconds, Skies.Over(GameManager.GetStage().weather));
    }

    public void ShowHit(Troop struck)
    {
        if (struck.Loss is not { } loss)
            return;
        ShowBlow(struck.IsOwn, isHurt: loss > 0, BattleData.IsRanged);
        // A blow stopped by a shield shows a "0".
        ShowLoss(struck.IsOwn, loss, struck.After);
    }

    /// <summary>Called by clips: a troop shoots.</summary>
    /// <param name="hundredths">Time until the shot hits, in hundredths of a second.</param>
    public void Shoot_Player(int hundredths) => _ = Run(() => Shoot(Player, hundredths / 100f));

    /// <inheritdoc cref="Shoot_Player"/>
    public void Shoot_Enemy(int hundredths) => _ = Run(() => Shoot(Enemy, hundredths / 100f));

    public void LeaderFalls() => SoundManager.PlaySE(SE.LeaderFalls);

    /// <summary>Hides all that could shine through at the end.</summary>
    public void LightsOut()
    {
        foreach (var part in new[] { Scenery.Node, Sky, Light, PlayerPlace, EnemyPlace })
            part.Hide();
    }

    /// <summary>Raises the dust of a marching troop.</summary>
    public void March_Player(int hundredths) => March(PlayerPlace, hundredths / 100f);

    /// <inheritdoc cref="March_Player"/>
    public void March_Enemy(int hundredths) => March(EnemyPlace, hundredths / 100f);

    static void March(Node troop, float seconds) => Burst.Play(new("Dust", troop) { Position = new(-190, -300) }, seconds + 1, CloseBlows.March(seconds));

    async Task Shoot(Troop troop, float seconds)
    {
        if (!troop.Strikes)
            return;
        var isArrow = troop.Model.attack_type == 1;
        await Seconds(Draw);
        Burst.Play(new("Shots", troop.Node) { Position = new(-150, -160) }, seconds, CloseBlows.Flight(isArrow, new Vector2(330, -20), seconds - Draw));
        await Seconds(seconds - Draw);
        Burst.Play(new("Impact", troop.Node) { Position = new(190, -190) }, 1.2f, CloseBlows.Impact(isArrow));
    }
}
