namespace Morvesk;

/// <summary>The banners of a battle, by name.</summary>
public interface IBattleAEManager
{
    /// <summary>Ends with the banner, at once when there is none of this name.</summary>
    Task PlayAE(string name);

    void SetText(string name, int slot, string text);

    void SetCutin(string name, int slot, UnitParams unit);

    /// <summary>Makes a picture as large as the text of the same slot needs.</summary>
    void FitImage(string name, int slot);

    void ActiveAE(string name, bool on);
}
