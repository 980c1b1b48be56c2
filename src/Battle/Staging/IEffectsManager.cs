using staticdata;

namespace Morvesk;

/// <summary>Plays the effects of blows, by the names given in the models.</summary>
public interface IEffectsManager
{
    Task LoadEffect(Model model);

    void EffectPlay(string id, UnitParams unit);
}
