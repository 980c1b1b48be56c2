namespace Morvesk;

/// <summary>The banners of a battle, by name.</summary>
public interface IBattleAEManager
{
    /// <summary>Plays a banner to its end, if there is one with this name.</summary>
    Task PlayAE(string name);

    void SetText(string name, int slot, string text);

    void SetCutin(string name, int slot, UnitParams unit);

    /// <summary>Makes a picture as large as needed for the text of the same slot.</summary>
    void FitImageToText(string name, int slot);

    void ActiveAE(string name, bool on);
}
