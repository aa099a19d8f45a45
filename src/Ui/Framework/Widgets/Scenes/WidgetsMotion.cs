/*
 * Ties two ways of pressing to one line of text, which shows whatever was reported last.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Says how its parts are pressed.</summary>
[NeedsRect]
public sealed class WidgetsMotion : Component
{
    [Part] public UIShowTweener shown = null!;
    [Part] public UISimpleScaleTweener pulsing = null!;
    [Part] public MouseEventCallBack held = null!;
    [Part] public PointerDonwAndPointerUp info = null!;
    [Part] public Text words = null!;

    protected override void OnStarted()
    {
        // Holding, letting go and pressing twice each get their own callback.
        held.InitHoldCallBack(0.5f, () => Say("Held"), () => Say("Let go"), () => Say("Pressed twice"), needClickDelay: false);
        // Letting go clears the text, so it is seen only during the press.
        info.InitCallBacks(() => Say("Shown while it is pressed"), () => Say(""));
    }

    private void Say(string what) => words.Content = what;
}
