/*
 * Requests a campaign battle with the typed id and the deck key from Init, and passes text changes
 * and a show-or-hide toggle on to the detail panel.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>For testers: starts a campaign or scripted fight by its id.</summary>
[NeedsRect]
public class UIforCustomFight : Component
{
    [Part] public UIforCustomFightDetail detail = null!;
    [Part] public InputField inputField = null!;
    [NotCopied] private int deckKey;
    [NotCopied] private bool isDetailShow;

    /// <summary>
    /// Until this is called, fights are requested with deck key 0.
    /// </summary>
    public void Init(int deckKey) => this.deckKey = deckKey;

    public void OnClick_StartCustomizedFight() => new StartMatchmakingRequestAndResponseHandler(deckKey, EGameMode.BattleCampaign, [inputField.Value]).Send();

    public void OnClick_Detail() => detail.OnClick_OnOff(isDetailShow = !isDetailShow);

    public void OnValueChange(string text) => detail.ShowCustomFightDetail(text);
}
