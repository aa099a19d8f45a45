namespace ZarnGame.Client;

// Red hints. The queries are static so that the lobby can ask without loading the panel.
public partial class NewCardDeckPanel
{
    public static bool ShouldShowCardRedHint(EDeckType deckType) => CardUtility.AnyRedAlert(ECardType.Normal, deckType);

    public static bool ShouldShowCharCardRedHint(EDeckType deckType) => CardUtility.AnyRedAlert(ECardType.Character, deckType);

    public static bool DiceHasNewSkin() => Player.ownedDice?.Values.Any(dice => dice.IsNew) ?? false;

    public static bool SomeNormalCardCanGetExpertReward(EDeckType deckType) =>
        CardUtility.HasAnyUnReceivedExpertPointReward(CardUtility.OwnedCards(ECardType.Normal, deckType));

    public static bool SomeCharCardCanGetExpertReward() => CardUtility.HasAnyUnReceivedExpertPointReward(CardUtility.OwnedCards(ECardType.Character));

    public static bool SomeCharCardCanGetUnlockReward(EDeckType deckType) =>
        CardUtility.HasAnyUnReceivedUnlockReward(CardUtility.OwnedCards(ECardType.Character, deckType));

    public static bool SomeCharCardHasNewSkin() => CardUtility.HasAnyNewSkin(CardUtility.OwnedCards(ECardType.Character));

    /// <summary>Whether the tab bar's tab for cards or for heroes needs a hint; party cards count while the party is open.</summary>
    public static bool HasHintFor(ECardType cardType) =>
        CardUtility.AnyRedAlert(cardType, EDeckType.Normal) || (IsPartyOpen && CardUtility.AnyRedAlert(cardType, EDeckType.Night));

    public void UpdateRedHint()
    {
        cardTab.redHint.Active = ShouldShowCardRedHint(EDeckType.Normal);
        charTab.redHint.Active = ShouldShowCharCardRedHint(EDeckType.Normal);
        diceTab.redHint.Active = DiceHasNewSkin();
        partyTab.redHint.Active = partyTab.Object.Active && (ShouldShowCharCardRedHint(EDeckType.Night) || ShouldShowCardRedHint(EDeckType.Night));
    }

    public void UpdateAllRetHintAtCurrentPage()
    {
        foreach (var tile in Tiles.ShownTiles) tile.UpdateRedHint();
    }

    public void UpdateSingleRedHintAtCurrentPage(int cardID)
    {
        foreach (var tile in Tiles.ShownTiles.Where(tile => tile.CardID == cardID)) tile.UpdateRedHint();
    }

    /// <summary>Updates the tabs only: a change of cards would redraw the tiles, and their marks must stay until the page is turned.</summary>
    private static void OnHintsSeen() => ClientDataController.Instance.NotifyChanged(PlayerChange.Flags);

    private static void SendSeenCardRequest(List<int> cardIDs) => new UpdateCardsHintRequestAndResponseHandler(cardIDs, _ => OnHintsSeen()).Send();
}
