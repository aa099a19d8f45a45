/*
 * Times a press frame by frame and, once it has lasted `desireTime` seconds, copies the text and
 * shows a message; an earlier release cancels it.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Copies a text to the clipboard when it is held for a moment.</summary>
[NeedsRect]
public class LongPressedCopyText : Component, IPressHandler
{
    [Part] public Text copyText = null!;
    public float desireTime = 0.8f;
    [NotCopied] private float pressedTime;
    [NotCopied] private bool isPressed;

    public void OnPointerDown(PointerEvent e)
    {
        isPressed = true;
        // Each press counts from zero; otherwise presses of 0.5 and 0.3 seconds would add up to
        // 0.8 and copy.
        pressedTime = 0;
    }

    public void OnPointerUp(PointerEvent e) => isPressed = false;

    public void CopyClipBoard()
    {
        Object.World.Device.Clipboard = copyText.Content;
        OverlapUIManager.Instance.ShowLifeTimeMessage(Localizer.GetLocalization("UITextCategory", "CopyToClipboard"));
    }

    protected override void OnFrame()
    {
        if (!isPressed) return;
        pressedTime += Object.World.Clock.FrameTime;
        if (pressedTime < desireTime) return;
        // Cleared before copying, so that one long press copies only once.
        isPressed = false;
        CopyClipBoard();
    }
}
