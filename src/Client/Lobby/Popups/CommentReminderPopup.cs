using Engine;

namespace ZarnGame.Client;

/// <summary>Asks the player for feedback. The tutorial opens it by name.</summary>
public class CommentReminderPopup : UIPopupBase
{
    [Part] public Text laterButtonText = null!;

    public void OnClick_GoTo() => ZarnGameManager.Instance.GoToSheetFeedback();

    public void OnClick_Later() => OverlapUIManager.Instance.ClosePopupDirectly<CommentReminderPopup>();

    protected override void OnCreated() => UnderLineTextCreator.CreateUnderLine(laterButtonText);
}
