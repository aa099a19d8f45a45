/*
 * Moves one text at a time through the strip, driven by nowState. Init prepares a text, OnFrame
 * starts it after the delay and moves it, and OneEntryFinish prepares the next one and then waits.
 * The owner ends the wait by setting nowState to PrepareFinish, or by calling Init again.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Scrolls texts from right to left through a strip. After each one it waits until its owner lets the next one start.</summary>
[NeedsRect]
public class MovingTextTest : Component
{
    [Part] public Text movingText = null!;
    public RunHorseBar? runHorseBar;

    /// <summary>Canvas units per second.</summary>
    public float SpeedOfMove = 100;

    /// <summary>Seconds before a prepared text starts to move.</summary>
    public float DelayForEachEntry = 2;

    [NotCopied] public NowMovingState nowState;
    /// <summary>
    /// Seconds that run on in every state, zeroed when a text starts and when it has passed.
    /// </summary>
    [NotCopied] private float passTime;
    [NotCopied] private List<string> entries = [];
    [NotCopied] private int nowIndex;

    public enum NowMovingState
    {
        NotInit = 0,
        Prepare = 1,
        PrepareFinish = 2,
        Running = 3,
        Waiting = 4,
    }

    public void Init(List<string> texts, int firstIndex = 0)
    {
        entries = texts;
        nowIndex = firstIndex;
        UpdateText();
    }

    protected override void OnFrame()
    {
        passTime += Clock.FrameTime;
        if (nowState == NowMovingState.PrepareFinish && passTime > DelayForEachEntry)
        {
            passTime = 0;
            nowState = NowMovingState.Running;
            movingText.Object.Active = true;
            // The strip's text takes its full width, on which the length of the way below depends.
            movingText.Rect.Width = movingText.PreferredWidth;
        }
        if (nowState != NowMovingState.Running) return;

        // The text travels its own width besides the strip's, so it starts and ends just outside.
        // A strip of 600 and a text of 200 give 800: x runs from 400 to -400, in 8 seconds at
        // speed 100.
        var way = Object.Rect.Width + movingText.Rect.Width;
        if (passTime * SpeedOfMove <= way) movingText.Rect.AnchoredPosition = new Vector2((way / 2) - (passTime * SpeedOfMove), 0);
        else OneEntryFinish();
    }

    private void UpdateText()
    {
        // An empty list leaves the former text and state untouched and keeps the modulo below from
        // dividing by zero.
        if (entries.Count == 0) return;
        // Starts over after the last text: with 3 entries, index 3 becomes 0.
        nowIndex %= entries.Count;
        movingText.Content = entries[nowIndex];
        movingText.Object.Active = false;
        nowState = NowMovingState.PrepareFinish;
    }

    private void OneEntryFinish()
    {
        passTime = 0;
        nowIndex++;
        UpdateText();
        if (runHorseBar != null) runHorseBar.FinishOneEntity();
        // Must come last: UpdateText, and Init if the owner calls it from FinishOneEntity, set
        // PrepareFinish, and the next text would then start without the owner's leave.
        nowState = NowMovingState.Waiting;
    }
}
