namespace Morvesk;

/// <summary>Tells what the far row earns.</summary>
public interface IPPBonus
{
    void ReleaseView();
}
