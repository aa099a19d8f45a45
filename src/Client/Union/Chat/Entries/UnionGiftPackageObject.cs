/*
 * Shows a union gift and lets the player claim a share of it. SubInit stores the log entry, and
 * RefreshSelf draws everything from that entry's gift key and the shared UnionPanel.unionData, so
 * it can run again whenever that data changes. A claim goes to the server, and ShowReceived
 * presents the rewards when the answer comes.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A gift for the whole union. Its button says why the player may or may not take their share.</summary>
public class UnionGiftPackageObject : MessageObjectBase
{
    private const string cateForButton = "ReceiveGiftButtonTextCate";

    [Part] public Text giftTitleText = null!;
    [Part] public Text giftDescriptionText = null!;
    [Part] public Text receiveAmountText = null!;
    [Part] public ButtonAnimationComponent receiveButton = null!;
    [Part] public Text receiveButtonText = null!;

    [NotCopied] private UnionEveryOneGiftLogData giftLogData = null!;

    public override void RefreshSelf()
    {
        // giftLogData must be set by now, so SubInit assigns it before its first call here.
        var (union, key) = (UnionPanel.unionData, giftLogData.shareGiftID);
        var gift = UnionSharedGiftExcelManager.Instance.GetDataByID(union.sharedGifts.GetValueOrDefault(key)?.SharedGiftID ?? "");
        // If the union's data or the gift table lacks this gift, title and description stay blank
        // instead of failing.
        giftTitleText.Content = gift is null ? "" : string.Format(gift.LocalizeTitle, giftLogData.SenderName);
        giftDescriptionText.Content = gift?.LocalizeDescription ?? "";
        receiveAmountText.Content = UnionTexts.Of("UIUnionChat", "GiftTakers", union.receiveShareGiftRecord.GetValueOrDefault(key)?.Count ?? 0);
        var result = new UnionGift_ReceiveGiftGOP(key).check(Player);
        receiveButton.SetInteractable(interactable: true, showInteractable: result.IsGeneralSuccsess());
        // The check's result, written as text, is itself the text id, so each result that can
        // occur needs an entry in this category.
        receiveButtonText.Content = UnionTexts.Of(cateForButton, $"{result}");
    }

    public void Onclick_GiftInfo() => ChatSubPanel.ShowGiftOffer(Transform.Position);

    public void Onclick_ReceiveReward()
    {
        // Read before sending, because the entry may have scrolled or been destroyed when the
        // answer arrives.
        var from = giftTitleText.Transform.Position;
        new UnionGift_ReceiveGiftRequestAndResponseHandler(giftLogData.shareGiftID, answer => ShowReceived(answer.finalRewards, from)).Send();
    }

    protected override void SubInit(UnionChatLogData logData)
    {
        giftLogData = (UnionEveryOneGiftLogData)logData;
        RefreshSelf();
    }

    private static void ShowReceived(FinalRewardData? rewards, Vector3 from)
    {
        // Handed to the popup if there is a player item and the popup opens, otherwise run at
        // once, so other rewards are still credited.
        void Fly() => ConnectionController.Instance.UpdatePlayerStat(rewards, hasOriginPos: true, from);
        var item = rewards?.rewards.Find(static reward => reward.rewardType == FinalRewardType.PlayerItem);
        if (item is not null && Screens.PopupDirectly<GetGuildSharedPlayerItemPanel>() is { } popup) popup.Init(item, Fly);
        else Fly();
    }
}
