/*
 * SetData condenses the donations into one message per donor and shows the request's progress
 * below them.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Tells who has given to the player's request while they were away.</summary>
public class DonateCardNotificationPanel : UIPopupBase
{
    /// <summary>One for each donor; further donors are left out.</summary>
    [Part] public List<Text> MessageTexts = [];
    [Part] public CardRequestSubObject cardRequestSubObject = null!;

    public void SetData(UnionAskingCardDBEntity request, List<DonateCardRecordData> donations)
    {
        // Three records of one player become one entry with the number 3. The name comes from the
        // donor's first record and is empty if the player data is missing. Groups keep the order
        // in which the donors first appear.
        List<DonateNumAndDonatorName> donors =
        [
            .. donations.GroupBy(static donation => donation.donateCardRecord?.DonatePlayerID)
                .Select(static given => new DonateNumAndDonatorName(given.Count(), given.First().donatorSmallPlayerData?.tinyData?.playerName ?? "")),
        ];
        foreach (var (index, line) in MessageTexts.Index())
        {
            // Lines without a donor are hidden: 2 donors and 4 lines leave the last 2 off.
            line.Object.Active = index < donors.Count;
            if (index < donors.Count) line.Content = UnionTexts.Of("UIDonateCardNotice", "MessageTexts", donors[index].num, donors[index].name);
        }
        cardRequestSubObject.SetData(request.CardID, request.ReceiveNumber, request.TargetNumber);
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<DonateCardNotificationPanel>();

    private sealed record DonateNumAndDonatorName(int num, string name);
}
