using Engine;

namespace ZarnGame.Client;

/// <summary>Names the authors and licences of the icons and fonts, as those licences require.</summary>
public class CreditsPopup : UIPopupBase
{
    [Part] private Text text = null!;

    public void OnClick_Close() => Screens.ClosePopupDirectly<CreditsPopup>();

    protected override void OnCreated() =>
        text.Content = string.Join("\n\n", Credits.Read().Select(static part => $"<b>{Text.Escape(part.Title)}</b>\n{Text.Escape(part.Text)}"));
}
