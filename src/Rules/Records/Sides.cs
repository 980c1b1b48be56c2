using System.Collections;

namespace QaGameLib.BattleCore;

/// <summary>One value for each of the two sides, <see cref="Actor.PLAYER"/> first.</summary>
public sealed class Sides<T>(T player, T enemy) : IEnumerable<T>
{
    public T this[Actor side] => side == Actor.ENEMY ? enemy : player;

    public IEnumerator<T> GetEnumerator()
    {
        yield return player;
        yield return enemy;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
