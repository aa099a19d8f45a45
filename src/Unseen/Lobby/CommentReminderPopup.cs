using Engine;

namespace ZarnGame.Unseen;

/// <summary>Asks the player for feedback.</summary>
public class CommentReminderPopup : UIPopupBase
{
    [Part] public Text laterButtonText = null!;

    /// <summary>Without a form on the web, the message goes to whoever runs the server.</summary>
    public void OnClick_GoTo()
    {
        if (GameDefinitions.Instance.SheetFeedback == "") LobbyFeatures.Open("contact");
        else ZarnGameManager.Instance.GoToSheetFeedback();
    }

    public void OnClick_Later() => Screens.ClosePopupDirectly<CommentReminderPopup>();

    protected override void OnCreated() => UnderLineTextCreator.CreateUnderLine(laterButtonText);
}
