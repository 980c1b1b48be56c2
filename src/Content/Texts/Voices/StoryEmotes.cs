using staticdata;

namespace Morvesk.Content.Texts.Voices;

/// <summary>The little signs over the heads of people in a story.</summary>
static class StoryEmotes
{
    public static readonly AdventureEmotion[] All =
    [
        .. new[] { "joy", "love", "anger", "surprise", "question", "thought", "silence" }
            .Select((name, index) => new AdventureEmotion { ID = index + 1, front = $"emote-{name}", version = 1 }),
    ];
}
