/*
 * Shows short messages on one shared panel, which MakeToast must create before the first message,
 * because the field is used as non-null.
 */
using Engine;

namespace ZarnGame;

/// <summary>Short messages that need no answer.</summary>
public partial class OverlapUIManager
{
    [NotCopied] private LifeTimeMessagePanel? lifeTimePanel;

    public void ShowLifeTimeMessage(string message, float time)
    {
        // Otherwise the routine of an earlier message would go on running on the same panel beside
        // the new one.
        lifeTimePanel!.StopAllRoutines();
        lifeTimePanel.StartRoutine(lifeTimePanel.ShowMessage(message, time));
    }

    /// <summary>For what the game doesn't offer yet.</summary>
    public void ShowNotFinishPanel(string text = "") =>
        ShowLifeTimeMessage(text == "" ? Localizer.GetLocalization("UITextCategory", "ComingSoon") : text, 1.5f);

    private void MakeToast() =>
        lifeTimePanel = SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(LifeTimeMessagePanel)), popupPanelTrans).GetComponent<LifeTimeMessagePanel>();
}
