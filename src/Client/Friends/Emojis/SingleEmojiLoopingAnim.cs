/*
 * Counts the time down each frame and replays the emoji whenever it runs out.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Plays the <see cref="SingleEmojiObject"/> on its object again and again.</summary>
public class SingleEmojiLoopingAnim : Component
{
    public float loopTime = 5;

    [NotCopied] private float untilNext;

    public void SetLoopTime(float seconds) => loopTime = seconds;

    public void PlayAnim() => GetComponent<SingleEmojiObject>()!.PlayAnimationWithoutSound();

    protected override void OnFrame()
    {
        // The timer starts at 0, so the first play comes with the first frame.
        if ((untilNext -= Clock.FrameTime) > 0) return;
        untilNext = loopTime;
        PlayAnim();
    }
}
