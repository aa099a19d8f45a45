namespace ZarnGame.Server;

/// <summary>The choice replaces all cards and decks, so it is refused from the first battle on.</summary>
public sealed class SelectStartCardAndDeckHandler : RequestHandler<SelectStartCardAndDeckRequest, SelectStartCardAndDeckResponse>
{
    protected override GameOPResultCode Handle(SelectStartCardAndDeckRequest request, SelectStartCardAndDeckResponse response, Account sender)
    {
        if (sender.Player.TotalPlayCount > 0 || sender.Player.RoomID > 0) return GameOPResultCode.AlreadyReceivedError;
        var result = new SelectStartCardAndDeckGOP(request.selectedIndex).execute(sender.Data);
        Get<PartySeasons>().GiveStarterCards(sender);
        response.playerCard = sender.Data.playerCard;
        response.playerDeck = sender.Data.playerDeck;
        return result;
    }
}
