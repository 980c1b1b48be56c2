namespace Morvesk.Gallery;

/// <summary>Plays the first scene of the stories on its stage.</summary>
static class ScenesPage
{
    public static void Build(Node page)
    {
        var stage = page.Stage;
        var tao = stage.SD.sd_Card.First(card => card.name == "Fan Zeng").ID.ToString();
        var yu = stage.SD.sd_Card.First(card => card.name == "Xiang Yu").ID.ToString();
        adventure_data Row(string name, string message, int yuLight, int fanLight, int slide = 0, int emote = 0) => new()
        {
            chara_id = [yu, tao], lighting = [yuLight, fanLight], emote_id = [0, emote], slide = [0, slide], fadein = [0, 0], fadeout = [0, 0], pos = [2, 4], sort = [0, 2],
            direction = [1, 0], background = "ground-camp", chara_name = name, message = message, message_size = 1,
        };
        stage.DATA.pc = new() { tutorial_id = 403 };
        stage.DATA.adventure_data =
        [
            Row("Fan Zeng", "The other kings watched from their walls. Since noon they call you <tips=1>Hegemon</tips>.", 0, 1, slide: 23),
            Row("Xiang Yu", "Tell them to bring pots.", 1, 0),
            Row("Fan Zeng", "All of them?", 0, 1, emote: 5),
        ];
        new Node("Opener", page).Run(async () =>
        {
            await Seconds(1);
            stage.Instance<SceneManager>().AddScene(SceneName.SceneAdventure, new AdvParts("1020-2", null, null, true, 0.4f));
        });
    }
}
