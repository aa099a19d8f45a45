using System.Collections;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Shows a text letter by letter.</summary>
public static class TextReveal
{
    public const float StepSeconds = 0.01f;

    /// <summary>
    /// Ends with the whole text, early if <paramref name="goesOn"/> returns false. The text is laid out as a whole from the start, so that no word
    /// begins on one line and ends on the next.
    /// </summary>
    public static IEnumerator Play(Text text, string content, Func<bool> goesOn, float stepSeconds = StepSeconds)
    {
        var shown = 1;
        text.Content = content;
        text.Letters = letter => letter.Start < shown ? SKMatrix.Identity : SKMatrix.CreateScale(0, 0);
        try
        {
            // By the clock, because a slow device draws fewer frames than there are letters.
            for (var time = 0f; goesOn() && shown < text.Layout.Text.Length; time += Clock.FrameTime)
            {
                shown = 1 + (int)(time / stepSeconds);
                text.Redraw();
                yield return Wait.NextFrame;
            }
        }
        finally
        {
            text.Letters = null;
        }
    }
}
