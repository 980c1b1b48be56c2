namespace Morvesk;

/// <summary>Shows cards that were added during play, and creates them when they are first mentioned.</summary>
abstract class TokenCommand(Node node) : BattleCommandBase(node)
{
    protected virtual bool IsModelVisible => false;

    protected abstract Task Play(UnitParams unit, UnitValue value);

    public override async Task LogCoroutineCommand()
    {
        foreach (var value in unitValue)
        {
            if (value.unit is null && value.value.units is { } card)
            {
                await GameManager.LoadToken(actor, card, IsModelVisible);
                value.unit = GameManager.GetAllUnitParamID(card);
                if (value.unit?.model is { } model)
                    await EffectsManager.LoadEffect(model);
            }
            if (value.unit is { } unit)
                await Play(unit, value);
        }
    }
}
