using Engine;

namespace ZarnGame.Unseen;

/// <summary>A text about an entrant. The bracket opens their profile instead.</summary>
public class KnockoutSinglePlayerInfoPopUp : UIPopupBase
{
    [Part] private Text contextText = null!;

    public void SetText(string text) => contextText.Content = text;

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<KnockoutSinglePlayerInfoPopUp>();
}
