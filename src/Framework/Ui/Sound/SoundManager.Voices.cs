using staticdata;

namespace Morvesk;

// The voices of the cards.
public sealed partial class SoundManager
{
    int stopCount;

    /// <summary>Lets a card speak. <see cref="VoiceLine"/> names the lines.</summary>
    public void PlayVoice(int cardid, int soundid)
    {
        if (Data.Card.GetCardData(cardid) is not { voice: not 0 } card || Data.Sound.GetVoiceData(card.voice) is not { } voice)
            return;
        var sheet = GetVoiceCueSheet(voice, soundid);
        var before = stopCount;
        Run(async () =>
        {
            await LoadSheet(sheet, voice.AssetBundle());
            if (stopCount == before)
                Sounds.Voices.Play(sheet, GetVoiceCueName(voice, soundid));
        });
    }

    /// <summary>Also stops those that are still loading.</summary>
    public void StopVoice()
    {
        stopCount++;
        Sounds.Voices.Stop();
    }

    static string GetVoiceCueSheet(Voice voice, int soundid) => DataSound.GetVoiceSheetAsset(soundid switch
    {
        120 => voice.greeting_cue,
        130 => voice.scenario_cue,
        140 or 150 => voice.before_cue,
        160 or 170 or 180 or 190 or 200 or 210 or 220 => voice.battle_cue,
        230 or 240 => voice.result_cue,
        250 or 260 or 270 or 280 or 290 => voice.emotion_cue,
        300 or 310 or 320 or 330 or 340 or 350 or 360 or 370 or 380 or 390 => voice.tutorial_cue,
        _ => voice.title_cue,
    });

    static string GetVoiceCueName(Voice voice, int soundid) => DataSound.GetVoiceCueName(voice.title_cue.Split('_')[0], $"{soundid}");
}
