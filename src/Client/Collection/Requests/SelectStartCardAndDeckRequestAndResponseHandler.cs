/*
 * Sends the index of the chosen starting set and takes over the cards and decks that come back.
 * Nothing is changed before the reply, since only the server's answer holds the new records.
 */
namespace ZarnGame.Client;

public sealed class SelectStartCardAndDeckRequestAndResponseHandler(int selectedIndex, Action<SelectStartCardAndDeckResponse>? callback = null)
    : TemplateRequestAndResponseHandler<SelectStartCardAndDeckResponse>(callback)
{
    public override void Send() => Send(new SelectStartCardAndDeckRequest(selectedIndex));

    public override void ErrorHandle(GameOPResultCode errorCode) => ShowErrorPopup(errorCode);

    protected override void OnSuccess(SelectStartCardAndDeckResponse response)
    {
        // Both tables are replaced as a whole, not merged, and a missing one becomes empty.
        // Screens are notified after both are in place, so none redraws new decks with old cards.
        Player.playerCard = response.playerCard ?? [];
        Player.playerDeck = response.playerDeck ?? [];
        ClientDataController.Instance.NotifyChanged(PlayerChange.Cards | PlayerChange.Decks);
    }
}
