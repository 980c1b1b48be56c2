namespace QaGameLib.BattleCore;

/// <summary>A state whose value is the strength of its effect.</summary>
class Amount : QaState
{
    public override bool TellsAmount => true;

    internal override Wanted Value => Wanted.Positive;
}
