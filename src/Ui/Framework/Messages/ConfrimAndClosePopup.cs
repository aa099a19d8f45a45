/*
 * Fills whichever of its texts exist and offers confirm or cancel, both of which close the popup
 * through the overlap manager. The callback is set per use and dropped by ForgetCaller.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>A titled message with one thing to do about it.</summary>
public class ConfrimAndClosePopup : UIPopupBase
{
    public Action? OnClickConfrim_Delegate;
    public Text? txtTitle;
    public Text? txtContent;
    public Text? txtButton;
    [Part] public Image picture = null!;

    public void SetText(string strContent, string strTitle, string strButton)
    {
        if (txtContent != null) txtContent.Content = strContent;
        if (txtTitle != null) txtTitle.Content = strTitle;
        if (txtButton != null) txtButton.Content = strButton;
    }

    public void SetCallback_Confirm(Action? callback) => OnClickConfrim_Delegate = callback;

    protected internal override void ForgetCaller() => OnClickConfrim_Delegate = null;

    public void OnClick_Cancel() => OverlapUIManager.Instance.ClosePopupDirectly(GetType());

    public void OnClick_Confirm()
    {
        // Taken before closing, because ForgetCaller clears the field. If closing returns null,
        // the action doesn't run.
        var action = OnClickConfrim_Delegate;
        // GetType() makes a derived popup close under its own class.
        if (OverlapUIManager.Instance.ClosePopupDirectly(GetType()) is not null) action?.Invoke();
    }
}
