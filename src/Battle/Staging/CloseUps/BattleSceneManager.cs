using System.Numerics;

namespace Morvesk;

/// <summary>The scene of a fight: two troops in front of the field of the battle.</summary>
sealed class BattleSceneManager : CloseUpStage
{
    /// <summary>Seconds between drawing a bow and releasing the arrow.</summary>
    const float DrawSeconds = 0.2f;

    readonly Node strips;
    readonly StripCutin playerCutin, enemyCutin;

    public BattleSceneManager(Node node) : base(node)
    {
        strips = CreateHiddenNode("Strips", Node);
        (playerCutin, enemyCutin) = (CreateStrip(-150), CreateStrip(150));

        StripCutin CreateStrip(float y)
        {
            var strip = strips.Box(900, 250);
            (strip.Position, strip.Angle) = (new(0, y), 4);
            _ = new BattleWipe_H(strip, strips.Get<Group>()!);
            return new(strip);
        }
    }

    public Troop Player { get; private set; } = null!;
    public Troop Enemy { get; private set; } = null!;

    /// <summary>Speed of all figures; 1 is normal.</summary>
    public float FigureSpeed { set => (Player.Speed, Enemy.Speed) = (value, value); }

    /// <summary>Turns all but a falling leader into dark shapes.</summary>
    public float FigureDarkness { set => (Player.Darkness, Enemy.Darkness) = (value, value); }

    /// <summary>Ends when everything is visible.</summary>
    public async Task SetPlayerData(Troop player, Troop enemy)
    {
        (Player, Enemy) = (player, enemy);
        OwnPlaque.Show(player.Unit, player.HealthBefore);
        OtherPlaque.Show(enemy.Unit, enemy.HealthBefore);
        List<Task> loads = [SetCutsceneBack(), player.Load(), enemy.Load()];
        if (player.IsDyingLeader || enemy.IsDyingLeader)
            loads.AddRange([playerCutin.Show(player.Unit.GetCardData(), facesRight: true), enemyCutin.Show(enemy.Unit.GetCardData(), facesRight: false)]);
        await All(loads);
        if (!LocalStore.GetSimpleStage())
            Burst.PlayAndDestroy(new("Weather", WeatherLayer), WeatherEffects.PlaySeconds, WeatherEffects.Create(GameManager.GetStage().weather));
    }

    public void ShowHitEffects(Troop target)
    {
        if (target.DamageTaken is not { } damage)
            return;
        ShowBlow(target.IsOwn, isHurt: damage > 0, BattleData.IsRanged);
        // A blow stopped by a shield shows a "0".
        ShowDamage(target.IsOwn, damage, target.HealthAfter);
    }

    /// <summary>Called by clips: a troop shoots.</summary>
    /// <param name="centiseconds">Time until the shot hits, in hundredths of a second.</param>
    public void Shoot_Player(int centiseconds) => _ = Run(() => Shoot(Player, centiseconds / 100f));

    /// <inheritdoc cref="Shoot_Player"/>
    public void Shoot_Enemy(int centiseconds) => _ = Run(() => Shoot(Enemy, centiseconds / 100f));

    public void LeaderFalls() => SoundManager.PlaySE(SE.LeaderDeath);

    /// <summary>Hides all that could shine through at the end.</summary>
    public void LightsOut()
    {
        foreach (var part in new[] { Scenery.Node, WeatherLayer, Light, PlayerSide, EnemySide })
            part.Hide();
    }

    /// <summary>Raises the dust of a marching troop.</summary>
    public void March_Player(int centiseconds) => RaiseDust(PlayerSide, centiseconds / 100f);

    /// <inheritdoc cref="March_Player"/>
    public void March_Enemy(int centiseconds) => RaiseDust(EnemySide, centiseconds / 100f);

    static void RaiseDust(Node parent, float seconds) =>
        Burst.PlayAndDestroy(new("Dust", parent) { Position = new(-190, -300) }, seconds + 1, CloseUpEffects.MarchDust(seconds));

    async Task Shoot(Troop troop, float seconds)
    {
        if (!troop.WillStrike)
            return;
        var isArrow = troop.Model.attack_type == 1;
        await Seconds(DrawSeconds);
        Burst.PlayAndDestroy(new("Shots", troop.Node) { Position = new(-150, -160) }, seconds,
            CloseUpEffects.Volley(isArrow, new Vector2(330, -20), seconds - DrawSeconds));
        await Seconds(seconds - DrawSeconds);
        Burst.PlayAndDestroy(new("Impact", troop.Node) { Position = new(190, -190) }, 1.2f, CloseUpEffects.VolleyLanding(isArrow));
    }
}
