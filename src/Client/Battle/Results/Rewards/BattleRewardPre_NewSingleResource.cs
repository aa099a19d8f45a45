/*
 * Shows one currency or item with its count, its marks and, where a drop row exists, the daily
 * limit. SetData picks the picture and keeps the text that a later click explains.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A currency or an item won in a battle. A click explains it.</summary>
public class BattleRewardPre_NewSingleResource : BattleRewardItem, IClickHandler
{
    [Part] public Text numText = null!;
    [Part] public Text battleGainResourceLimitText = null!;
    [Part] public Image rewardIcon = null!;
    [NotCopied] private string infoText = "";

    /// <summary>
    /// Accepts the same types that SetData can find a picture for: those in LookOf, and items.
    /// </summary>
    public static bool CanShow(FinalRewardType type) => type == FinalRewardType.PlayerItem || LookOf(type) is not null;

    public void SetData(SingleFinalRewardData reward, bool isEvent)
    {
        numText.Content = Counts.Times(reward.quantity);
        // Types in LookOf have a fixed icon and text. Anything else is looked up as an item by
        // stringParam, and if there is none the whole object is hidden.
        if (LookOf(reward.rewardType) is var (icon, text))
        {
            rewardIcon.Sprite = StaticDataGetter.LoadRewardIconBig(icon);
            infoText = Localizer.GetLocalization("UIResourceBar", text);
        }
        else if (PlayerItemExcelManager.Instance.GetDataByID(reward.stringParam) is { } item)
        {
            rewardIcon.Sprite = StaticDataGetter.LoadConsumableImg(item.itemImage);
            infoText = item.itemIntro;
        }
        else Object.Active = false;
        ShowMarks(isEvent, reward.fromBuffID);

        // One resource ID can have rows for several reward types, so the row must match this one.
        // Without a match the limit is hidden; with one, intParam is the first number and
        // max_per_day the second.
        var drop = BattleGainResourceExcelManager.Instance.GetAllBattleGainResourceByMainID(reward.fromBattleGainResourceID)
            .Find(row => row.RewardType == reward.rewardType);
        battleGainResourceLimitText.Object.Active = drop is not null;
        if (drop is not null) battleGainResourceLimitText.Content = Localizer.GetTextOrName("BattleResultText", "Today", reward.intParam, drop.max_per_day);
    }

    public void OnPointerClick(PointerEvent e) => this.Explain(infoText);

    private static (string Icon, string Text)? LookOf(FinalRewardType type) => type switch
    {
        FinalRewardType.Money => ("money", "CashDesc"),
        FinalRewardType.Diamond => ("diamond", "DiamondDesc"),
        FinalRewardType.Soul => ("soul", "SoulDesc"),
        FinalRewardType.GachaTicket => ("gachaTicket", "GachaTicketDesc"),
        _ => null,
    };
}
