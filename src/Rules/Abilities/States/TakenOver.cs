namespace QaGameLib.BattleCore;

/// <summary>Under the other side's command.</summary>
class TakenOver : QaState
{
    // Cards in hands and decks stay on their side, and a side without its leader on the board breaks.
    internal override EffectNeeds Needs => EffectNeeds.OnBoard | EffectNeeds.NoLeader;

    protected override void Begin(int value) => unit.ChangeSides(unit.owner.Reverse());

    protected override void Undo() => unit.ChangeSides(unit.master);
}
