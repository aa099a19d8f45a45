/*
 * Shows one of its sub dialogs at a time and closes it after that dialog's showTime. ShowThinking
 * and ShowEmoji hand their data to the matching parts and then go through ShowDialog, which starts
 * the countdown. Close plays the closing animation, and OnCloseAnimationOver finally switches the
 * object off. currentDialog is null whenever nothing is shown or the bubble is already closing.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A bubble beside a player's block that shows thinking or an emoji.</summary>
[NeedsRect]
public class DialogPopup : Component
{
    private const string Popup = "Popup";
    private const string CloseTrigger = "Close";

    /// <summary>What it can show; the first of each type counts.</summary>
    [Part] public List<DialogSubBase> subObjects = [];
    [NotCopied] private DialogSubBase? currentDialog;
    [NotCopied] private Routine? closing;

    public void Init()
    {
        currentDialog = null;
        Object.Active = false;
    }

    /// <summary>Shows the bubble; it closes by itself.</summary>
    public void ShowDialog(EDialogSubType type)
    {
        // A type without a part closes the bubble that is open instead of leaving the old content
        // up.
        if (subObjects.Find(part => part.type == type) is not { } dialog)
        {
            Close();
            return;
        }
        foreach (var part in subObjects) part.Object.Active = part == dialog;
        currentDialog = dialog;
        Object.Active = true;
        Play(Popup);
        dialog.OnShow();
        // The earlier countdown must stop, or it would close the new dialog too soon: an emoji
        // shown 1 second into a 3-second bubble would vanish after 2.
        closing?.Stop();
        closing = StartRoutine(CloseLater(dialog.showTime));
    }

    /// <param name="isAway">The player has no connection.</param>
    public void ShowThinking(bool isAway)
    {
        // The parts get their data before ShowDialog activates them and calls OnShow.
        foreach (var part in subObjects.OfType<ThinkingDialog>()) part.Explain(isAway);
        ShowDialog(EDialogSubType.Thinking);
    }

    public void ShowEmoji(string emojiId)
    {
        foreach (var part in subObjects.OfType<EmojiDialog>()) part.SetEmojiID(emojiId);
        ShowDialog(EDialogSubType.Emoji);
    }

    public void Close()
    {
        // Makes a second call harmless, such as the countdown running out after CloseThinking has
        // already closed the bubble.
        if (currentDialog == null) return;
        currentDialog.BeforeClose();
        currentDialog = null;
        // Under an inactive parent the animation can't be relied on to report its end, so the
        // object is switched off at once; otherwise it would reappear with its parent.
        if (Object.ActiveInHierarchy) Play(CloseTrigger);
        else OnCloseAnimationOver();
    }

    /// <summary>An emoji stays.</summary>
    public void CloseThinking()
    {
        if (currentDialog is { type: EDialogSubType.Thinking }) Close();
    }

    /// <summary>The animation's end.</summary>
    public void OnCloseAnimationOver() => Object.Active = false;

    private void Play(string trigger) => GetComponent<Animator>()!.SetTrigger(trigger);

    private IEnumerator CloseLater(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Close();
    }
}
