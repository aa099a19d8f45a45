/*
 * Logs in as a veteran and walks through the union panel's tabs, the popups of the card tab and
 * the course of a card request. The steps build on each other: "earnings" needs the card tab that
 * "cards" opens, and the last two steps need the player's asking card to exist.
 */
namespace ZarnGame.Client;

/// <summary>A veteran's union: its tabs and their popups.</summary>
public sealed class UnionScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var panel = Manager.ShowPanel<UnionPanel>();
        Step("members", () => panel.OpenPanelNew(EUnionSubType.Info));
        Step("cards", () => panel.OpenPanelNew(EUnionSubType.RequireCard));
        Step("earnings", () => panel.GetComponentInChildren<NewCardRequestObject>()!.Onclick_InfoButton());
        Step("guide", () =>
        {
            Manager.HideBar<RequestedCardDescriptionBar>();
            Manager.PopupDirectly<GuideForUnionCardPagePopup>();
        });
        Step("choose", () =>
        {
            Manager.ClearPopUp();
            SelectCardRequestPopup.Open();
        });
        Step("asked", static () => ConnectionController.Instance.SendUnionAskCardRequestNew(
            Player.playerCard!.Values.First(static card => card.cardExcel is { cardType: ECardType.Normal, rarityType: CardRarityType.normal }).CardID));
        Step("donations", () =>
        {
            // Takes the first three members, or fewer in a smaller union. The received number is
            // then set to their count, so that it matches the records in the list.
            var donors = Player.playerUnion!.unionMembers.Values.Take(3).Select(static member => member.GetSmallData(Player.playerUnion.unionDB!)).ToList();
            Player.unionAskingCard!.ReceiveNumber = donors.Count;
            Manager.PopupDirectly<DonateCardNotificationPanel>()!.SetData(
                Player.unionAskingCard, donors.ConvertAll(static donor => new DonateCardRecordData(new() { DonatePlayerID = donor.playerKey }, donor)));
        });
        Step("waiting", () =>
        {
            Manager.ClearPopUp();
            // The flag is changed directly in the player's data, so the title has to be updated by
            // hand afterwards.
            Player.unionAskingCard!.isAlreadyRecieve = true;
            panel.UpdateDonateCardTitle();
        });
    }
}
