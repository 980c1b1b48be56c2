namespace QaGameLib.BattleCore;

/// <summary>The unit is controlled by the opponent.</summary>
class TakenOver : QaState
{
    // Cards in hands and decks can't change sides this way, and a side must have its leader on the board.
    internal override EffectNeeds Needs => EffectNeeds.TargetsOnBoard | EffectNeeds.NoLeaderTarget;

    protected override void Begin(int value) => unit.ChangeSides(unit.owner.Reverse());

    protected override void Undo() => unit.ChangeSides(unit.master);
}
