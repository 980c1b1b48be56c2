namespace Morvesk.Platform.Tests;

public sealed class ParticlesTests : IDisposable
{
    static readonly ParticleSettings Flight = new() { Count = 3, Life = (1, 1), Direction = (0, 0), Speed = (100, 100), Sizes = [10] };

    readonly TestStage test = new();

    public void Dispose() => test.Dispose();

    [Fact]
    public void Bursts_fly_independently_and_end()
    {
        var particles = Add(Flight);
        particles.Emit();
        test.RunSeconds(0.5);
        particles.Emit(new(0, 70));
        test.RunFrames();
        test.RunSeconds(0.25);
        Assert.Equal("(77, 0) (77, 0) (77, 0) (27, 70) (27, 70) (27, 70)", GetPositions());

        test.RunSeconds(0.25);
        Assert.Equal("(52, 70) (52, 70) (52, 70)", GetPositions());
        Assert.False(particles.IsOver);
        test.RunSeconds(0.5);
        Assert.Equal("", GetPositions());
        Assert.True(particles.IsOver);
    }

    [Theory]
    [InlineData(false, "(50, 200) (17, 200)")]
    [InlineData(true, "(50, 0) (17, 200)")]
    public void Only_a_trail_stays_behind_when_its_node_moves_on(bool isTrail, string expected)
    {
        var particles = Add(Flight with { Count = 2, Duration = 2 / 3f, IsTrail = isTrail });
        particles.Emit();
        test.RunSeconds(0.25);
        particles.Node.Position = new(0, 200);
        test.RunSeconds(0.25);
        Assert.Equal(expected, GetPositions());
    }

    [Fact]
    public void A_long_battle_of_sparks_leaves_no_garbage()
    {
        var particles = Add(Flight with { IsTrail = true, Drag = 2, AlignsToVelocity = true, Colors = [Color.White, Color.Black] });
        for (var i = 0; i < 20; i++)
            Spark();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 20; i++)
            Spark();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Spark()
        {
            particles.Emit();
            for (var frame = 0; frame < 5; frame++)
            {
                test.Time.Advance(TimeSpan.FromSeconds(0.05));
                test.Stage.Step();
            }
        }
    }

    Particles Add(ParticleSettings settings) => new(new("Effect", test.Root), settings);

    /// <summary>The centres of all that is drawn.</summary>
    string GetPositions()
    {
        var corners = test.Stage.DrawList.Vertices;
        var centers = new List<string>();
        for (var i = 0; i < corners.Length; i += 4)
            centers.Add($"({(corners[i].Position.X + corners[i + 2].Position.X) / 2:0}, {(corners[i].Position.Y + corners[i + 2].Position.Y) / 2:0})");
        return string.Join(' ', centers);
    }
}
