namespace Morvesk;

sealed class CutsceneSoundEvent(SoundManager sounds, CutSceneSoundID soundid) : TimelineItem
{
    public override void Fire() => sounds.CutscenePlaySound(soundid);
}
