using Morvesk.Content.Data;
using Morvesk.Content.Story;
using Xunit;

namespace Morvesk.Content.Tests.Story;

/// <summary>What the written stories become.</summary>
public class StoryBookTests
{
    const int XiangYu = 100001, YuJi = 100661, FanZeng = 110111;

    static readonly DATAPOOL data = GameData.Build();

    [Fact]
    public void The_stories_of_the_game_contain_no_mistakes()
    {
        var mistakes = StoryBook.ReadAndCheck(data).Mistakes;
        Assert.True(mistakes is [], string.Join('\n', mistakes));
    }

    [Fact]
    public void A_stage_is_split_into_steps_after_each_scene_and_battle()
    {
        var night = Read(
            """
            stage 1010 Rain
              at Dingtao
              scene camp
                Xiang Yu left
                Xiang Yu: Forward.
              gives 100 copper
            stage 1020 Rice
              at Julu, from Dingtao
              scene river
                Xiang Yu left
                Xiang Yu: Broken.
              battle Zhang Han with "Border Garrison", steady, on Plains of Julu, medium
                wanted 75
              scene camp
                Xiang Yu left
                Xiang Yu: Pots.
              gives 2 Cauldron Breakers, 50 jade
              closes "The rice is gone"
            ending
              Wick: So he drowned?
            """).Nights[0];

        var (dingtao, julu) = (night.Stages[0].main_area_id, night.Stages[1].main_area_id);
        Assert.Equal(["5,4,1", "7,2", "1", "10,6,3"], GetSteps(1020).Select(step => string.Join(',', step.event_type)));
        Assert.Equal([julu, $"{dingtao},{julu}", "1020-1"], GetSteps(1020)[0].event_detail);
        Assert.Equal(["1020-3", julu, ""], GetSteps(1020)[^1].event_detail);
        Assert.Equal((1010, 2, 2), (night.Stages[1].conditions[0], night.Stages[1].menu_type, night.Stages[1].chapter_end));
        Assert.Equal(["4 x2", "2 x50"], night.Stages[1].reward_type.Zip(night.Stages[1].reward_num, (type, number) => $"{type} x{number}"));

        staticdata.SingleStageClient[] GetSteps(int stage) =>
            [.. night.Stages.First(row => row.ID == stage).action_id.Select(id => night.StageSteps.First(step => step.ID == id))];
    }

    [Fact]
    public void Nobody_changes_places_when_others_come_and_go()
    {
        var rows = ReadScene(
            """
            Xiang Yu left, Fan Zeng right
            Fan Zeng: One.
            Xiang Yu: Two.
            Ji Bu enters left
            Ji Bu (silence): Three.
            Fan Zeng leaves, Yu Ji enters right
            Yu Ji: Four.
            Yu Ji: Five.
            """);

        Assert.Equal(["1500", "1500", "1530", "1535", "1035"], rows.Select(row => string.Concat(row.pos)));
        Assert.Equal(["0000", "0000", "00130", "043023", "0000"], rows.Select(row => string.Concat(row.slide)));
        Assert.Equal(["", $"{YuJi}"], [rows[0].chara_id[3], rows[4].chara_id[3]]);
        // Each calls out on starting to speak, except the silent one.
        Assert.Equal([FanZeng, XiangYu, 0, YuJi, 0], rows.Select(row => row.voice_card_id));
    }

    [Fact]
    public void A_line_carries_its_tips_and_its_effects()
    {
        var rows = ReadScene(
            """
            Xiang Yu left
            Xiang Yu: *shake* They call me [Hegemon] now.
            Xiang Yu: *dark* Then it was morning.
            Xiang Yu: Good night. *dark*
            Xiang Yu: *gong* *dark* Up!
            """);

        Assert.Equal("They call me <tips=7>Hegemon</tips> now.", rows[0].message);
        Assert.Equal(1, rows[0].shake);
        Assert.Equal([0, 1, 2, 1], rows.Select(row => row.mask_timing));
    }

    [Fact]
    public void A_scene_can_stand_alone() => Assert.Equal("Who is there?", StoryBook.ReadAndCheck(data, [("lessons.txt",
        """
        adventure tutorial1
          scene camp
            Wick right
            Wick: Who is there?
        """)]).FindScene("tutorial1")![0].message);

    [Fact]
    public void Every_mistake_is_named_with_its_line()
    {
        var mistakes = Read(
            """
            stage 1010 Rain
              at Atlantis
              "This is one sentence too much for the list of stages, which has room for two rows."
              gives 100 copper
              closes "Nothing"
              scene camp
                Xiang Yu left, Fan Zeng right
                Ji Bu enters right, Ji Bu leaves
                Fan Zeng: One.
                Fan Zeng leaves
                Xiang Yu: Two.
                Fan Zeng: Three.
                Xiang Yu: The [bicycle] is broken.
                Xiang Yu: That is <b>bold</b>.
                Xiang Yu: This is a line that goes on and on, and on, until nobody can read it any more because the panel on which it stands has only three rows, and it needs four.
            ending
              Wick right
              Wick: Who?
            """).Mistakes;

        Assert.Equal([3, 9, 13, 14, 15, 16, 2, 4], mistakes.Select(mistake => int.Parse(mistake.Split("line ")[1].Split(':')[0])));
        Assert.Contains("Atlantis", mistakes[0]);
    }

    [Theory]
    [InlineData("      Xiang Yu: Two.")] // would belong to the line above, and get lost
    [InlineData("    Xiang Yu: *shake Two.")]
    [InlineData("    Xiang Yu: The [Hegemon eats.")]
    [InlineData("    Xiang Yu: *dark*")]
    [InlineData("    Xiang Yu: *gong* Two. *drum*")]
    [InlineData("  gives 50 jade")]
    [InlineData("  battle Zhang Han with \"Border Garrison\", steady, on Plains of Julu, small\n    wanted 75, 99 Hired Spears stand with you")]
    public void Nothing_written_is_lost_silently(string lines)
    {
        var night =
            $"""
            stage 1010 Rain
              at Dingtao
              gives 100 copper
              closes "Nothing"
              scene camp
                Xiang Yu left
                Xiang Yu: One.
            {lines}
            """;
        var mistake = Assert.Single(Read($"{night}\nending\n  Wick: Who?").Mistakes);
        Assert.StartsWith($"night.txt, line {1 + night.Split('\n').Length}:", mistake);
    }

    [Fact]
    public void The_tenth_night_follows_the_eighth_if_nobody_has_written_the_ninth()
    {
        var nights = StoryBook.ReadAndCheck(data, [("10.txt", "night 10 Yu Ji: Ten\nstage 10010 Rain\nending"), ("8.txt", "night 8 Xiang Yu: Eight\nstage 8010 Rain\nending")]).Nights;
        Assert.Equal([8, 10], nights.Select(night => night.Campaign.ID));
        Assert.Equal([10], nights[0].Stages[^1].release_id);
    }

    /// <summary>The game must start with what a writer has left half done.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("night 2 Xiang Yu")]
    [InlineData("night 2 Nobody: Nothing")]
    [InlineData("night 2 Xiang Yu: Nothing\nchapter 2010 Nothing")]
    [InlineData("night 1 Xiang Yu: The same again\nstage 1010 Rain\nending")]
    [InlineData("adventure\nadventure one\n  scene camp\nadventure one\n  scene camp")]
    [InlineData("night 2 Xiang Yu: Nothing\nstage 2010 Rain\n  battle\n  scene\n  at\n  gives\n  near\nending\n  Wick:\nstage 99999999999 Much")]
    [InlineData("night 2 Xiang Yu: Nothing\nstage 2010 Rain\n  battle Zhang Han with \"Border Garrison\", steady, on Plains of Julu, medium\n    99999999999 turns\nending")]
    public void A_broken_file_is_reported_and_the_others_are_read(string file)
    {
        var book = StoryBook.ReadAndCheck(data, [("1.txt", "night 1 Xiang Yu: One\nstage 1010 Rain\nending"), ("2.txt", file)]);
        Assert.Contains(book.Mistakes, mistake => !mistake.StartsWith("1.txt"));
        Assert.Equal(1, book.Nights[0].Campaign.ID);
    }

    static adventure_data[] ReadScene(string lines) => Read(
        $"""
        stage 1010 Rain
          at Dingtao
          gives 100 copper
          closes "Nothing"
          scene camp
        {string.Join('\n', lines.ReplaceLineEndings("\n").Split('\n').Select(line => "    " + line))}
        ending
          Wick right
          Wick: Who?
        """).FindScene("1010-1")!;

    static StoryBook Read(string lines) => StoryBook.ReadAndCheck(data, [("night.txt", "night 1 Xiang Yu: Sunk Boats\n" + lines)]);
}
