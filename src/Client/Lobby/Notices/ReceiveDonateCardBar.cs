/*
 * Shows who donated which card and how many; SetData must come before StarCountimgTime, which
 * waits waitTime seconds and then invokes the callback that SetData stored.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The notice of cards that a union member has given the player.</summary>
[NeedsRect]
public class ReceiveDonateCardBar : Component
{
    [Part] public Text donationMessageText = null!;
    [Part] public Text donatorName = null!;
    public float waitTime = 1;

    [NotCopied] private Action? OnFinishUpdateProgressBar;

    /// <summary>
    /// The donation must have an askCard, which StoreReceiveDonateCard checks before queueing. A
    /// card without a data row leaves its place in the message empty.
    /// </summary>
    public void SetData(UnionCard_DonateCardEvent donation, int receiveCardNum, Action onFinish)
    {
        OnFinishUpdateProgressBar = onFinish;
        donatorName.Content = donation.donatorSmallData?.tinyData?.playerName ?? "";
        var card = BaseCardExcelManager.Instance.GetDataByID(donation.askCard!.CardID)?.cardName;
        donationMessageText.Content = string.Format(Localizer.GetLocalization("UITopNotification", "Donation"), card, receiveCardNum);
    }

    public void StarCountimgTime() => StartRoutine(Waiting());

    private IEnumerator Waiting()
    {
        yield return Wait.Seconds(waitTime);
        OnFinishUpdateProgressBar?.Invoke();
    }
}
