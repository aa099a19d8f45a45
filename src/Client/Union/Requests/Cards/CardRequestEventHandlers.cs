/*
 * Handles the server's events about card requests. Two of them store what the event brings and
 * then redraw the donation cards in the union panel, while a donated copy is just passed to the
 * notification bar.
 */
namespace ZarnGame.Client;

public sealed class UnionCard_UpdatePlayerAskingCardEventHandler : UnionEventHandler<UnionCard_UpdatePlayerAskingCardEvent>
{
    protected override bool Store(UnionCard_UpdatePlayerAskingCardEvent update)
    {
        Player.unionAskingCard = update.askingRecord;
        return true;
    }

    protected override void Show(UnionCard_UpdatePlayerAskingCardEvent update, UnionPanel panel) => panel.UpdateDonateCards();
}

/// <summary>Somebody has given a copy to the player's request.</summary>
public sealed class UnionCard_DonateCardEventHandler : TemplateEventHandler<UnionCard_DonateCardEvent>
{
    protected override void Handle(UnionCard_DonateCardEvent donation)
    {
        // Without the overlap UI there is no bar to tell, and the handler does nothing with the
        // event.
        if (OverlapUIManager.HasInstance) TopNotificationBar.Instance.StoreReceiveDonateCard(donation);
    }
}

/// <summary>The copies of a request that the player had not collected when they left the union.</summary>
public sealed class ReceiveDonationEventHandler : UnionEventHandler<ReceiveDonationEvent>
{
    protected override PlayerChange Changes => PlayerChange.Union | PlayerChange.Cards;

    protected override bool Store(ReceiveDonationEvent received)
    {
        // A failed result or a missing card leaves the collection untouched. Otherwise the event's
        // card replaces the entry under its ID as a whole, with no adding up of copies, and a
        // missing collection is created first.
        if (!received.Result.IsGeneralSuccsess() || received.card is not { } card) return false;
        (Player.playerCard ??= [])[card.CardID] = card;
        return true;
    }

    protected override void Show(ReceiveDonationEvent received, UnionPanel panel) => panel.UpdateDonateCards();
}
