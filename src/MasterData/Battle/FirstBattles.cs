namespace Morvesk;

/// <summary>Who has just learnt to play shall win. So the computer's easy decks are led gently until he has beaten some of them.</summary>
public static class FirstBattles
{
    /// <summary>AIPattern id.</summary>
    public const int Temper = 8;

    /// <summary>So many opponents.</summary>
    public const int Number = 3;
}
