using System.Text.Json;
using System.Text.Json.Serialization;

namespace Morvesk.MasterData.Tests;

public class JsonTests
{
    enum Mood { Calm, Angry = 3 }

    struct Spot
    {
        public int x, y;
    }

    class Unit
    {
        public int hp = 7;
    }

    sealed class Rider : Unit
    {
        public Mood mood;
        public string name = "nobody";
        public int[] scores = [];
        public Spot spot;
        public Unit? horse;
        public List<Unit> friends = [];
        [JsonIgnore] public int secret = 1;
    }

    [Theory]
    [InlineData("""{}""", """{"hp":1,"mood":3,"name":"Li","scores":[1,2],"spot":{"x":1,"y":2},"horse":{"hp":5},"friends":[{"hp":9}]}""")]
    [InlineData("""{"name":"Bo","hp":2,"mood":0}""", """{"hp":2,"mood":0,"name":"Bo","scores":[1,2],"spot":{"x":1,"y":2},"horse":{"hp":5},"friends":[{"hp":9}]}""")]
    [InlineData("""{"scores":[3],"friends":[{}]}""", """{"hp":1,"mood":3,"name":"Li","scores":[3],"spot":{"x":1,"y":2},"horse":{"hp":5},"friends":[{"hp":7}]}""")]
    [InlineData("""{"spot":{"y":4},"horse":{"colour":"red"}}""", """{"hp":1,"mood":3,"name":"Li","scores":[1,2],"spot":{"x":1,"y":4},"horse":{"hp":5},"friends":[{"hp":9}]}""")]
    [InlineData("""{"hp":null,"name":null,"scores":null,"horse":null}""", """{"hp":7,"mood":3,"name":"nobody","scores":[],"spot":{"x":1,"y":2},"horse":null,"friends":[{"hp":9}]}""")]
    [InlineData("""{"NAME":"Bo","secret":5,"other":{"name":["Bo"]}}""", """{"hp":1,"mood":3,"name":"Li","scores":[1,2],"spot":{"x":1,"y":2},"horse":{"hp":5},"friends":[{"hp":9}]}""")]
    public void A_text_changes_only_what_it_names(string text, string result)
    {
        var horse = new Unit { hp = 5 };
        var scores = new[] { 1, 2 };
        var rider = new Rider { hp = 1, mood = Mood.Angry, name = "Li", scores = scores, spot = new Spot { x = 1, y = 2 }, horse = horse, friends = [new Unit { hp = 9 }] };

        Json.ReadInto(rider, text);

        Assert.Equal(result, Json.Write(rider));
        Assert.Equal([1, 2], scores);
        Assert.True(rider.horse is null || rider.horse == horse, "whoever holds the nested record must see its changes");
        Assert.Equal(1, rider.secret);
    }

    [Theory]
    [InlineData("""{"hp":2,"friends":[{"hp":1},{"hp":"much"}]}""", "friends[1].hp")]
    [InlineData("""{"hp":2,"name":5}""", "name")]
    [InlineData("""{"hp":2,"horse":{"hp":5000000000}}""", "horse.hp")]
    [InlineData("""{"hp":2,"scores":{}}""", "scores")]
    [InlineData("""{"hp":2,"mood":"Angry"}""", "mood")]
    [InlineData("""{"hp":2,"name":"\ud800"}""", "")]
    [InlineData("""{"hp":2""", "")]
    [InlineData("""{"hp":2} {"hp":3}""", "")]
    [InlineData("""[2]""", "text")]
    [InlineData("", "")]
    public void A_faulty_text_changes_nothing_and_its_error_names_the_place(string text, string path)
    {
        var rider = new Rider { horse = new Unit() };

        var error = Assert.ThrowsAny<JsonException>(() => Json.ReadInto(rider, text));

        Assert.StartsWith(path, error.Message);
        Assert.Equal(Json.Write(new Rider { horse = new Unit() }), Json.Write(rider));
    }

    [Fact]
    public void Texts_nested_without_end_are_refused() =>
        Assert.ThrowsAny<JsonException>(() => Json.Read<Rider>("""{"other":""" + new string('[', 100_000)));

    [Fact]
    public void Zeros_after_the_text_are_ignored() =>
        Assert.Equal(3, Json.Read<Rider>("{\"hp\":3}\0\0\0").hp);

    [Fact]
    public void Every_field_of_every_record_survives_the_trip()
    {
        var text = Json.Write(FilledObject.Create<DATAPOOL>());

        Assert.Equal(text, Json.Write(Json.Read<DATAPOOL>(text)));
        Assert.DoesNotContain("so_Ability", text);
    }
}
