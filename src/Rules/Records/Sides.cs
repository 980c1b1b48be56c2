using System.Collections;

namespace QaGameLib.BattleCore;

/// <summary>A pair of values, one for each side, beginning with <see cref="Actor.PLAYER"/>.</summary>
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
