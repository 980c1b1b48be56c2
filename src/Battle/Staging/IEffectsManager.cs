using staticdata;

namespace Morvesk;

/// <summary>The effects of blows, by the names that the models give them.</summary>
public interface IEffectsManager
{
    Task LoadEffect(Model model);

    /// <param name="ahead">How far before the unit, in units of the board.</param>
    void EffectPlay(string id, UnitParams unit, float ahead = 0);
}
