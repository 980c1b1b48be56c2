namespace Morvesk;

/// <summary>The actions of one side that clips can trigger.</summary>
sealed record SideEvents(Action Idle, Action Charge, Action Damage, Action Combat, Action Ability);

/// <summary>Forwards the calls of close-up clips to the two sides.</summary>
sealed class BattleSceneEvent(Node node) : Component(node)
{
    SideEvents? player, enemy;

    public void SetPlayerEvent(SideEvents events) => player = events;
    public void SetEnemyEvent(SideEvents events) => enemy = events;

    public void Idle_Player() => player?.Idle();
    public void Charge_Player() => player?.Charge();
    public void DamageAndDeath_Player() => player?.Damage();
    public void Combat_Player() => player?.Combat();
    public void Ability_Player() => player?.Ability();

    public void Idle_Enemy() => enemy?.Idle();
    public void Charge_Enemy() => enemy?.Charge();
    public void DamageAndDeath_Enemy() => enemy?.Damage();
    public void Combat_Enemy() => enemy?.Combat();
    public void Ability_Rnrmy() => enemy?.Ability();
}
