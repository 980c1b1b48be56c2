namespace Morvesk;

/// <summary>Sparkles that all play the same, but not in step.</summary>
public sealed class AEKirakiraPlayer(Node node, params AEPlayer[] players) : Component(node)
{
    const float MaxStartTime = 20;

    public void Initialize()
    {
        foreach (var player in players)
        {
            player.Initialize();
            player.SetTime(Stage.Random.Between(0, MaxStartTime));
        }
    }

    public void Play()
    {
        foreach (var player in players)
            player.LoopPlay();
    }
}
