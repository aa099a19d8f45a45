/*
 * Shows a card request within a chat line and lets the player give to it. SubInit keeps only the
 * request's key, and RefreshSelf reads the present state by it, so it can run again whenever the
 * union's data changes.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A card request as it arrives in the chat.</summary>
public class CardRequestObject : MessageObjectBase
{
    [Part] public CardRequestSubObject request = null!;
    [Part] public Text donatedCountText = null!;
    [Part] public ButtonAnimationComponent donateButton = null!;

    [NotCopied] private int askingRecordKey;

    public override void RefreshSelf()
    {
        // The button stays clickable when the check fails and only looks unavailable.
        donateButton.SetInteractable(interactable: true, showInteractable: new UnionCard_DonateCardGOP(askingRecordKey).check(Player).IsGeneralSuccsess());
        // If the request is no longer known, the texts and card keep what they showed last.
        if (UnionPanel.unionData.askingCards.GetValueOrDefault(askingRecordKey) is not { } askingDB) return;
        var given = UnionPanel.unionData.DonatedCount(askingRecordKey, Player.playerDBEntity!.PlayerKey);
        donatedCountText.Content = given == 0 ? "" : UnionTexts.Of("UICardRequestObject", "Given", given);
        donateButton.Object.Active = !UnionUIHelper.Instance.IsSelf(askingDB.AskingPlayerKey);
        request.SetData(askingDB.CardID, askingDB.ReceiveNumber, askingDB.TargetNumber);
    }

    public void OnClick_DonateCard()
    {
        // Taken before sending, as the row may have moved when the answer arrives.
        var from = donateButton.Transform.Position;
        ConnectionController.Instance.SendUnionDonateCardRequestNew(askingRecordKey, answer =>
        {
            if (answer.resultCode.IsGeneralSuccsess()) NewCardRequestObject.ShowEarnings(answer.rewardList, from);
        });
    }

    protected override void SubInit(UnionChatLogData logData)
    {
        askingRecordKey = ((UnionCardRequestLogData)logData).askingRecordKey;
        RefreshSelf();
    }
}
