namespace Morvesk;

/// <summary>A screen with one carousel.</summary>
public abstract class SceneScrollSnapBase(Node node) : SceneBase(node)
{
    protected abstract ScrollSnapController scrollsnap { get; }

    /// <summary>Called when another page is shown.</summary>
    protected virtual void OnSelectedPage(int index) { }

    protected Task ScrollSnapInitialize(IReadOnlyList<ScrollSnapItemParam> items, int startpageindex = 0)
    {
        scrollsnap.SetListener(OnSelectedPage);
        return scrollsnap.ScrollSnapInitialize(items, startpageindex);
    }

    protected Sprite? GetSpriteFromItems(int index) => scrollsnap.GetSprite(index);

    protected void ResetTimer() => scrollsnap.ResetTimer();

    protected void NeedUpdateEnabled(bool isEnabled) => scrollsnap.NeedUpdateEnabled(isEnabled);

    /// <summary>Pages turn by themselves only while this screen is on top.</summary>
    protected void SetScrollSceneName() => scrollsnap.SetSceneName(SceneID);
}
