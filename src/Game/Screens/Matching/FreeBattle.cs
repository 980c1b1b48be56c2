using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A battle without questions: with the last deck, against an easy opponent, anywhere.</summary>
static class FreeBattle
{
    extension(Stage stage)
    {
        /// <summary>Chooses all that the player is not asked for, and gets the start data.</summary>
        public async Task StartFreeBattle()
        {
            var settings = stage.BattleSettings;
            settings.Solo();
            (settings.battle_type, settings.boardType) = (BattleSettings.FREE, BattleSettings.LargeBoard);
            settings.deckplayer = stage.LastDeck;

            var opponent = stage.Any(stage.RPCCard.GetFreeBattleEnemyList().Where(enemy => stage.RPCCard.GetFreeBattleDifficulty(enemy.ID) == 1));
            (settings.deckenemy, settings.enemyleaderid, settings.enemyname) = (opponent.ID, opponent.card_id, opponent.name);
            settings.difficulty = BattleSettings.DIFFICULTY.EASY;

            settings.Initialize();
            settings.StageID!.Value = stage.Any(stage.SD.sd_Stage.Where(field => field.cpu_stage != 0 && field.BoardData(settings.boardType).Length > 0)).ID;

            await stage.RPCBattle.SingleBattleStart(settings.deckplayer, settings.deckenemy, settings.boardType, settings.StageID.Value);
        }

        int LastDeck =>
            stage.RPCDeck.GetDeckParam(stage.DATA.pc!.last_deck_id)?.GetDeckID()
            ?? stage.RPCDeck.GetDecksParam().Concat(stage.RPCDeck.GetDefaultDecksParam()).First().GetDeckID();

        T Any<T>(IEnumerable<T> choices)
        {
            var all = choices.ToArray();
            return all[stage.Random.Next(all.Length)];
        }
    }
}
