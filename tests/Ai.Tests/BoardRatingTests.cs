namespace Morvesk.Ai.Tests;

public sealed class BoardRatingTests
{
    [Theory]
    [InlineData(2, 4, "BEFORE_BOUNCE E_BOSS_FR E_BOSS_FR_3 E_BOSS_FR_FAR E_FR_L_BEFORE")]
    [InlineData(1, 4, "BEFORE_BOUNCE E_BOSS_FR_LR")]
    [InlineData(2, 3, "E_BOSS_FR_3 E_BOSS_FR_FAR E_FR_2")]
    [InlineData(2, 5, "E_BOSS")]
    [InlineData(2, 0, "MY_BOSS E_BOSS_FR_FAR")]
    [InlineData(3, 0, "MY_BOSS_SIDE")]
    [InlineData(2, 1, "MY_BOSS_FR E_BOSS_FR_FAR")]
    [InlineData(0, 2, "")]
    public void Two_leaders_face_each_other(int x, int y, string attributes)
    {
        var battle = new Skirmish().Begin(Skirmish.Spears, [], []);

        Assert.Equal(attributes, GetAttributes(battle, Actor.ENEMY, x, y));
    }

    [Theory]
    [InlineData(2, 0, "E_BOSS")]
    [InlineData(2, 1, "BEFORE_BOUNCE E_BOSS_FR E_BOSS_FR_3 E_BOSS_FR_FAR")]
    [InlineData(0, 2, "E_KOUHEI")]
    [InlineData(0, 3, "E_CHANCE E_1ST_FAR_FR E_CHANCE")]
    [InlineData(0, 4, "E_FR_2 E_1ST_FAR_FR")]
    [InlineData(1, 3, "E_OTHER")]
    [InlineData(1, 4, "MY_BOSS_FR_LR E_CHANCE E_FR_L_BEFORE")]
    [InlineData(4, 2, "E_CHANCE")]
    public void Enemies_threaten_all_cells_in_reach_and_fire_only_its_own(int x, int y, string attributes)
    {
        var war = new Skirmish();
        war.SD.sd_GameBoardSize[0].obj[4 + 2 * 5] = Skirmish.Fire;
        var battle = war.Begin(Skirmish.Spears, [], [(Skirmish.Spears, 0, 2), (Skirmish.Archers, 1, 3)]);

        Assert.Equal(attributes, GetAttributes(battle, Actor.PLAYER, x, y));
    }

    static string GetAttributes(QaGameManager battle, Actor side, int x, int y)
    {
        var players = battle.data.players;
        return string.Join(" ", BoardRating.buildBoardRate(players[side], players[side.Reverse()]).get(x, y)!.flag);
    }
}
