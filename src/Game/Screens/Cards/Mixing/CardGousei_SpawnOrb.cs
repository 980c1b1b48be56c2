namespace Morvesk;

/// <summary>The lights around the treasure, one for each copy that is spent.</summary>
/// <param name="node">The animator's node. Its clip sends the lights into the treasure.</param>
sealed class CardGousei_SpawnOrb(Node node, Node heart) : Component(node)
{
    public const int MaxOrbs = 10;

    const float ParObjScale = 1.6f, Random_ParObjScale = 0.1f;

    /// <summary>The size at scale 1. A light's scale falls by 1 on its way, so it has to start with more.</summary>
    const float Size = 46;

    readonly List<CardGousei_Orb_Particle> orbs = [];

    /// <summary>Called for each light that arrives, with the share of lights that have arrived so far.</summary>
    public Action<float>? OnOrbArrived { get; set; }

    /// <summary>Adds lights that rise out of the fire, or lets the last ones sink back.</summary>
    public void Show(int count)
    {
        while (orbs.Count < Math.Min(count, MaxOrbs))
        {
            var orb = heart.Picture("forge-orb", Size, Size);
            (orb.Blend, orb.Node.Scale) = (Blend.Additive, new(ParObjScale + Stage.Random.Between(0, Random_ParObjScale)));
            orbs.Add(new(orb.Node, angle: orbs.Count * MathF.Tau * 0.382f));
        }
        while (orbs.Count > Math.Min(count, MaxOrbs))
        {
            var last = orbs[^1];
            orbs.Remove(last);
            last.Run(last.ReturnToFire);
        }
    }

    public void GetSpawnOrbCount() => Show(Node.Get<Animator>()!.GetNumber("SpawnOrbCount"));

    public void ParticlePlay_At_SpawnPoint()
    {
        var (all, arrived) = (orbs.Count, 0);
        foreach (var orb in orbs)
        {
            orb.Run(async () =>
            {
                await orb.Fly();
                OnOrbArrived?.Invoke(++arrived / (float)all);
                if (arrived == all)
                    Node.Get<Animator>()!.Trigger("Gathered");
            });
        }
    }

    public void Clear()
    {
        orbs.ForEach(orb => orb.Node.Destroy());
        orbs.Clear();
    }
}
