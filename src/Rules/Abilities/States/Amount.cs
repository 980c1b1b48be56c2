namespace QaGameLib.BattleCore;

/// <summary>A state that does as much as its value says.</summary>
class Amount : QaState
{
    public override bool TellsAmount => true;

    internal override Wanted Value => Wanted.Positive;
}
