namespace QaGameLib.BattleCore;

/// <summary>Another cost, or other arrow damage by the weather. Cards feel them wherever they are.</summary>
sealed class CardChange : QaState
{
    internal override bool StaysWithCard => true;
    internal override Wanted Value => Wanted.NotZero;
}
