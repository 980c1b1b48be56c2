using Morvesk.Content.Art.Effects;
using QaGameLib.BattleCore;

namespace Morvesk.Gallery;

/// <summary>A button for each effect that an ability can have. It plays on a unit in the middle of the board, and disappears by itself.</summary>
sealed class EffectDoon : Component
{
    const float SlowScale = 0.25f;

    public EffectDoon(Node battle) : base(battle)
    {
        var strip = new Node("EffectButtons", battle) { Anchor = Anchor.Bottom, Position = new(0, 104), Size = new(880, 270), Scale = new(0.7f) }.Grid(170, 60, columns: 5, gap: 4);
        Add("slow", () => battle.Stage.Clock.Scale = battle.Stage.Clock.Scale < 1 ? 1 : SlowScale);
        foreach (var name in EffectList.Names)
            Add(name, () => Play(battle.Stage, name));

        void Add(string name, Action action) => strip.FlatButton($"Button_{name}", name, "", action, width: 170, height: 60);
    }

    static void Play(Stage stage, string name)
    {
        var game = stage.Get<GameManager>();
        var dummy = game.PlayerParams(Actor.PLAYER).unitparams.First(unit => unit.IsModelVisible && !unit.qaUnit.soldier.IsLeader());
        var change = new QaValue(dummy.qaUnit.Copy());
        switch (name)
        {
            case "strike" or "volley" or "thunder" or "fire":
                change.hpDown = 2;
                break;
            case "healing":
                change.hpUp = 2;
                break;
            case "push" or "haste":
                change.move = dummy.previousPos with { y = dummy.previousPos.y == 3 ? 2 : 3 };
                break;
        }
        var effect = EffectList.Find(name)!;
        foreach (var particle in effect.particleObject)
            stage.Get<IParticlePlayer>().LoadParticle(particle);
        _ = game.Run(() => stage.Get<IPlayEffectAbility>().PlayingAbility(effect, new(change, dummy), null!));
    }
}
