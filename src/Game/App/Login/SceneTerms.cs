namespace Morvesk;

/// <summary>Asks for consent to the terms of use.</summary>
public sealed class SceneTerms : SceneBase
{
    public SceneTerms(Node node) : base(node)
    {
        var window = Window("Terms of use", 620);
        window.CloseButton(Leave);
        var buttons = window.Content.Bottom(92).Row(12);
        buttons.DarkButton("Button_Back", "Not now", "", Leave, width: 252);
        buttons.GoldButton("Button_Ok", "I agree", "", Agree, width: 252);
        window.Content.Bottom(92).FlatButton("Button_Terms", "Read the terms", "book", ShowTerms, 370);
        var body = window.Content.RemainingSpace().Column(gap: 20);
        body.Picture("seal-march", 72, 80);
        body.Paragraph("Your player is kept on the server. Play fair, choose a name that hurts nobody, and enjoy the show.", 470, 26);
    }

    void Leave()
    {
        SoundManager.PlaySE(SE.Cancel);
        SceneManager.SetScene(SceneName.SceneTitle);
    }

    void Agree()
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.RemoveScene(SceneID);
        (Argument as Listener)?.action("Accept");
    }

    void ShowTerms()
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.AddScene(SceneName.SceneWebView, new WEBVIEWPARAMS(GetTopText("TITLE_TERM"), DefineURL.TERM_URL));
    }
}
