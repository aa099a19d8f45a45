/*
 * Offers the player's emojis and hands the clicked one to the caller. Init must run before the
 * popup opens, as it stores both callbacks, places the paper and fills it. Every way of closing
 * ends in OnHideAnimationOverGai, which tells the caller that the picker is gone.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The chats' picker: one click sends an emoji and closes it.</summary>
public class SelectEmojiPopup : UIPopupBase
{
    [Part] private SingleEmojiObject emojiTemplate = null!;
    [Part] private RectTransform paper = null!;

    [NotCopied] private readonly List<SingleEmojiObject> emojiInPanel = [];
    [NotCopied] private Action? onHideCallback;
    [NotCopied] private Action<string>? sendEmojiAction;

    /// <param name="target">The picker is centred on it; <c>null</c> for the middle of the screen.</param>
    public void Init(RectTransform? target, Action? onHideCallback, Action<string>? sendEmojiAction)
    {
        this.onHideCallback = onHideCallback;
        this.sendEmojiAction = sendEmojiAction;
        // The target's middle is turned into this popup's coordinates, because the two may have
        // different parents.
        paper.AnchoredPosition = target != null ? Transform.InverseTransformPoint(target.Middle()).AsVector2() : Vector2.Zero;
        CreateEmoji();
    }

    public void CreateEmoji()
    {
        var player = Player;
        var owned = MotionEmojiExcelManager.Instance.GetList().Where(row => player.hasEmojiByID(row.emojiID)).OrderBy(static row => row.showingIndex);
        emojiInPanel.Fill(emojiTemplate, [.. owned], (view, row) => view.InitialAtSelectionPopup(row.emojiID, OnClick_Emoji));
    }

    public void OnClick_Emoji(string emojiId)
    {
        // Clicks that arrive when the picker is no longer open send nothing.
        if (!IsOpen) return;
        sendEmojiAction?.Invoke(emojiId);
        OnClick_Close();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<SelectEmojiPopup>();

    public override void OnHideAnimationOverGai()
    {
        base.OnHideAnimationOverGai();
        var callback = onHideCallback;
        // Cleared before the call, so that it runs once and a callback that calls Init again keeps
        // its new one.
        onHideCallback = null;
        callback?.Invoke();
    }

    protected override void OnPauseChanged(bool paused)
    {
        if (paused && IsShow) OnClick_Close();
    }
}
