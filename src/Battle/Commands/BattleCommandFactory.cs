using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Creates the command that plays a record.</summary>
static class BattleCommandFactory
{
    /// <returns>None for records with nothing to show.</returns>
    public static BattleCommandBase? Create(TL_Type type, Node node) => type switch
    {
        TL_Type.GAME_START => new CommandGameStart(node),
        TL_Type.GAME_END => new CommandGameEnd(node),
        TL_Type.TURN_START => new CommandTurnStart(node),
        TL_Type.TURN_END => new CommandTurnEnd(node),
        TL_Type.HAND_RETURN => new CommandHandReturn(node),
        TL_Type.DECK_RETURN => new CommandDeckReturn(node),
        TL_Type.TRASH_RETURN => new CommandTrashReturn(node),
        TL_Type.TOKEN_DRAW => new CommandTokenDraw(node),
        TL_Type.TOKEN_SUMMON => new CommandTokenSummon(node),
        TL_Type.TOKEN_DECK => new CommandTokenDeck(node),
        TL_Type.TOKEN_TRASH => new CommandTokenTrash(node),
        TL_Type.FRONTLINE => new CommandFrontLine(node),
        TL_Type.CARD_DRAW => new CommandCardDraw(node),
        TL_Type.PP_UP => new CommandPP(node, isSpent: false),
        TL_Type.PP_DOWN => new CommandPP(node, isSpent: true),
        TL_Type.CARD_USE => new CommandCardUse(node),
        TL_Type.MOVE => new CommandMove(node),
        TL_Type.PRE_BATTLE => new CommandPreBattle(node),
        TL_Type.DAMAGE => new CommandDamage(node),
        TL_Type.DAMAGE_END => new CommandDamageEnd(node),
        TL_Type.ATTACK => new CommandAttack(node),
        TL_Type.AFTER_BATTLE => new CommandAfterBattle(node),
        TL_Type.DEAD => new CommandDead(node),
        TL_Type.ABILITY_USER => new CommandAbilityUser(node),
        TL_Type.ABILITY => new CommandDoAbility(node),
        TL_Type.FORMATION_USER => new CommandFormationUser(node),
        TL_Type.FORMATION => new CommandDoFormation(node),
        TL_Type.STATE_ADD => new CommandStateAdd(node),
        TL_Type.STATE_MOVE => new CommandStateMove(node),
        TL_Type.STATE_DEL => new CommandStateDel(node),
        TL_Type.RETIRE => new CommandRetire(node),
        TL_Type.MARIGAN_BACK => new CommandMariganBack(node),
        TL_Type.MARIGAN_DRAW => new CommandMariganDraw(node),
        TL_Type.ACT_RECOVER => new CommandActRecover(node),
        TL_Type.MASS_EFFECT => new CommandMassEffect(node),
        TL_Type.MASS_UPDATE => new CommandMassUpdate(node),
        TL_Type.KETTO => new CommandKetto(node),
        TL_Type.HUKUHEI => new CommandHukuhe(node),
        TL_Type.SELECT_CARD => new CommandSelectCard(node),
        TL_Type.DECK_OUT => new CommandDeckOut(node),
        TL_Type.USER_SELECTING => new CommandPlayerSelect(node),
        TL_Type.TIMER_START => new CommandTimerStart(node),
        TL_Type.MARIGAN_END => new CommandMariganEnd(node),
        TL_Type.OPENING_END => new CommandOpeningEnd(node),
        _ => null, // records of the score, the return from the far edge and the weather
    };
}
