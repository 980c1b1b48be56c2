using staticdata;

namespace Morvesk;

/// <summary>The effects of blows, by the names that the models give them.</summary>
public interface IEffectsManager
{
    Task LoadEffect(Model model);

    void EffectPlay(string id, UnitParams unit);
}
