namespace Morvesk;

/// <summary>Answer of a connection test.</summary>
public sealed class Top_test
{
    public int test_time;
}
