namespace ZarnGame.Ui;

/// <summary>What the buttons of message popups have in common. A popup that is closing already answers no second press.</summary>
public static class PopupAnswers
{
    /// <summary>The action runs when the popup is gone, or at once when it stays.</summary>
    public static void Answer(this UIPopupBase popup, Action? action, bool closes)
    {
        if (closes) OverlapUIManager.Instance.ClosePopupDirectly(popup.GetType(), action);
        else action?.Invoke();
    }

    /// <summary>The action doesn't wait until the popup is gone.</summary>
    public static void CloseAndRun(this UIPopupBase popup, Action? action)
    {
        if (OverlapUIManager.Instance.ClosePopupDirectly(popup.GetType()) is not null) action?.Invoke();
    }
}
