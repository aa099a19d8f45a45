/*
 * Opens a popup and fills it in one call. When PopupDirectly gives no popup, both methods return
 * early and the caller's action is dropped.
 */
namespace ZarnGame.Ui;

public static class MessageShortcuts
{
    /// <summary>Opens a question. Cancelling it does nothing.</summary>
    public static void Ask(this OverlapUIManager screens, string question, Action onConfirm)
    {
        if (screens.PopupDirectly<TwoButtonPopUpPanel>() is not { } popup) return;
        popup.SetText(question);
        // Answer gets null for the left button, so a press there only closes the popup.
        popup.ButtonLeftDel = null;
        popup.ButtonRightDel = onConfirm;
    }

    /// <summary>Opens a message with one button.</summary>
    public static void Tell(this OverlapUIManager screens, string message, Action? onClose = null)
    {
        if (screens.PopupDirectly<OneButtonPopUpPanel>() is not { } popup) return;
        popup.InitPanel(message);
        popup.ButtonDel = onClose;
    }
}
