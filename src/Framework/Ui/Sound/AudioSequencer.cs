namespace Morvesk;

/// <summary>Plays effects at set times after its object has appeared, at most one a frame.</summary>
public sealed class AudioSequencer : GameComponent
{
    readonly AudioTimeLine[] sort_timeline;
    float last_time;
    int count;

    public AudioSequencer(Node node, params IEnumerable<AudioTimeLine> audio_timeline) : base(node) =>
        sort_timeline = [.. audio_timeline.OrderBy(cue => cue.fire_time)];

    protected override void OnUpdate()
    {
        last_time += Stage.Clock.Delta;
        if (count == sort_timeline.Length || sort_timeline[count] is not { one_shot: true } cue || last_time < cue.fire_time)
            return;
        SoundManager.PlaySE((int)cue.sound_id);
        count++;
    }
}
