/*
 * Gives the talk boxes their common parts: SetUp fills the box for a line, FadeIn shows it and
 * Reveal writes the text. The fades and Reveal are routines that last over several frames, so a
 * subclass must yield them or start them. A click reaches a running Reveal through isShowingWord,
 * which Reveal checks in every frame and a subclass clears.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A text box with its speaker. The second parameter is the alpha of the background, the third a delay in seconds.</summary>
[NeedsRect]
public abstract class Tutorial_TalkBase : Tutorial_SubFunctionBase
{
    private const float PortraitX = 600;
    private const float ContentX = 50;
    private const float ContentY = 330;
    private const float FadeSeconds = 0.3f;

    [Part] public CanvasGroup contentGroup = null!;
    [Part] public Image imgLeftPortrait = null!;
    [Part] public Text txtLeftName = null!;
    [Part] public Text txtContent = null!;
    [Part] public SceneObject arrow = null!;
    public RectTransform? potraitPanel;

    [field: NotCopied]
    protected bool isShowingWord { get; set; }

    /// <summary>
    /// An alpha that isn't a number leaves the template's colour as it is.
    /// </summary>
    protected static void ShowBackground(Image? background, string alpha)
    {
        if (background == null) return;
        background.Object.Active = true;
        if (TutorialActions.Decimal(alpha) is { } value) background.Color = background.Color.Opacity(value);
    }

    protected void SetUp(ITutorialLine line)
    {
        // A speaker on the left gives -1, which puts the portrait at X -600 and the box at X -50.
        var side = line.isPotraitLeft ? -1 : 1;
        imgLeftPortrait.Sprite = StaticDataGetter.LoadEmojiSprite(line.portraitPic);
        imgLeftPortrait.Transform.LocalScale = new(line.needTurn ? -1 : 1, 1, 1);
        txtLeftName.Content = line.portraitName;
        // Left empty if Reveal is to write it, or the whole line could be read during the fade.
        txtContent.Content = line.isShowingWordByWord ? "" : line.context;
        if (potraitPanel != null) potraitPanel.AnchoredPosition = potraitPanel.AnchoredPosition with { X = side * PortraitX };
        contentGroup.Object.Rect.AnchoredPosition = new(side * ContentX, line.isContentUp ? ContentY : -ContentY);
        arrow.Active = false;
    }

    /// <summary>Ends with the whole text; early if <see cref="isShowingWord"/> is cleared.</summary>
    protected IEnumerator Reveal(ITutorialLine line)
    {
        // For a line that isn't shown by letters this is false, so the reveal ends at once with
        // the whole text.
        isShowingWord = line.isShowingWordByWord;
        yield return TextReveal.Play(txtContent, line.context, () => isShowingWord);
        isShowingWord = false;
    }

    /// <summary>
    /// The scale grows from 0.8 through 0.9 halfway to 1.
    /// </summary>
    protected IEnumerator FadeIn() => Fade(static share => (1, 0.8f + 0.2f * share));

    /// <summary>The box dips, then swells as it vanishes.</summary>
    protected IEnumerator FadeOut() => Fade(static share => (1 - share, share <= 0.3f ? 1 - share / 3 : 0.9f + 0.15f * (share - 0.3f) / 0.7f));

    private IEnumerator Fade(Func<float, (float Alpha, float Scale)> pose)
    {
        contentGroup.Object.Active = true;
        for (var time = 0f; ; time += Clock.FrameTime)
        {
            // Capped, because the last frame overshoots: 0.31 of 0.3 seconds still gives a share
            // of 1.
            var (alpha, scale) = pose(Math.Min(1, time / FadeSeconds));
            contentGroup.Alpha = alpha;
            contentGroup.Transform.LocalScale = new Vector3(scale, scale, 1);
            // Tested after the pose is set, so the fade always ends exactly on its final pose.
            if (time >= FadeSeconds) yield break;
            yield return Wait.NextFrame;
        }
    }
}
