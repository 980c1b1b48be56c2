using Morvesk.Content.Data.Writing;
using staticdata;
using Xunit;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Tests.Data;

/// <summary>How drafts of cards become the records that battles read.</summary>
public class AbilityConverterTests
{
    [Fact]
    public void A_new_card_renumbers_nothing()
    {
        var alone = Convert(Card(200));
        var withOthers = Convert(Card(100), Card(200), Card(300));

        Assert.Empty(alone.sd_Ability.Select(row => row.ID).Except(withOthers.sd_Ability.Select(row => row.ID)));
        Assert.Empty(alone.sd_AbilityEffect.Select(row => row.ID).Except(withOthers.sd_AbilityEffect.Select(row => row.ID)));
        Assert.Empty(alone.sd_AbilityTarget.Select(row => row.ID).Except(withOthers.sd_AbilityTarget.Select(row => row.ID)));
    }

    [Fact]
    public void Equal_targets_share_a_record_and_different_ones_never_do()
    {
        Target[] targets =
        [
            AnEnemy, AnEnemyUnit, AnEnemyUnit.Of(Riders), AnEnemyUnit.Except(Sworn), UpTo(2, AnEnemyUnit), RandomEnemyUnit, RandomEnemyUnits(2), YourUnits.Of(Units),
            YourOtherUnits, EnemiesIn(Ahead), EnemiesIn(Around), EnemyUnitsIn(Around),
        ];
        var pool = Convert(Unit(1, "Archer", "弓", "gōng", Archers, Common, cost: 1, attack: 1, health: 1)
            .When(Played, [.. targets.Concat(targets).Select(target => Damage(1).To(target))]));

        Assert.Equal(targets.Length, pool.sd_AbilityTarget.Count(target => target.ID != -1));
    }

    [Fact]
    public void The_steps_of_an_ability_follow_one_another_and_the_last_points_to_itself()
    {
        var pool = Convert(Unit(1, "Sage", "士", "shì", Infantry, Common, cost: 1, attack: 1, health: 1)
            .When(Played, Draw(1), Heal(1).To(YourLeader), Damage(1).To(EnemyUnits))
            .When(Dies, Draw(1)));

        Assert.Equal([102, 103, 103, 104], pool.sd_Ability.Select(link => link.next));
        Assert.Equal([101, 104], pool.sd_Card[0].ability);
    }

    [Fact]
    public void A_unit_that_defects_as_a_ruse_says_what_it_does_on_the_other_side()
    {
        var pool = Convert(Unit(1, "General", "將", "jiàng", Infantry, Common, cost: 1, attack: 1, health: 1)
            .When(Played, Draw(1), FeignSurrender()).WithAbilityName("Ruse"));

        Assert.Equal(("Ruse", "When played: This unit joins the opponent at once."), (pool.sd_AbilityList[^1].name, pool.sd_AbilityList[^1].description));
    }

    [Fact]
    public void Cells_are_read_as_they_are_drawn() =>
        Assert.Equal([(0, 0), (-1, -1), (0, -1), (1, 1)], CellDiagram.Parse(
            "xx.",
            ".@.",
            "..x"));

    static CardDraft Card(int id) => Unit(id, $"Card {id}", "卒", "zú", Infantry, Common, cost: 1, attack: 1, health: 1)
        .When(Played, Damage(1).And(Give(Shield)).To(id == 200 ? AnEnemy : AnAlly), Draw(1))
        .When(Dies, Draw(1)).Combo(Draw(2));

    static DATAPOOL Convert(params CardDraft[] cards)
    {
        var converter = new AbilityConverter();
        var pool = new DATAPOOL { sd_Card = [.. cards.Select(card => new Card { ID = card.Id, ability = converter.AddAbilities(card) })] };
        converter.Fill(pool);
        return pool;
    }
}
