namespace Morvesk;

/// <summary>Plays effects at set times after its object has appeared, at most one per frame.</summary>
public sealed class AudioSequencer : GameComponent
{
    readonly AudioTimeLine[] sortedTimeline;
    float elapsedTime;
    int count;

    public AudioSequencer(Node node, params IEnumerable<AudioTimeLine> audio_timeline) : base(node) =>
        sortedTimeline = [.. audio_timeline.OrderBy(cue => cue.fire_time)];

    protected override void OnUpdate()
    {
        elapsedTime += Stage.Clock.Delta;
        if (count == sortedTimeline.Length || sortedTimeline[count] is not { one_shot: true } cue || elapsedTime < cue.fire_time)
            return;
        SoundManager.PlaySE((int)cue.sound_id);
        count++;
    }
}
