/*
 * Lets one amount grow by a reward that flies to its icon. The currency is not fixed: UpdateBar
 * takes it from the reward and remembers it in shown, from which the add button later chooses the
 * part of the shop. The place where the flight starts and the description come from helpers of the
 * main bar.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>One amount alone, for screens that need no more.</summary>
[NeedsRect]
public class SinglePlayerDataBar : Component
{
    [Part] public UI_ScrollingNumber scrollingNumber = null!;

    /// <summary>Where its rewards land.</summary>
    [Part] public RectTransform icon = null!;
    public ButtonAnimationComponent? addBtn;

    /// <summary>Where the description appears.</summary>
    [Part] public RectTransform infoRect = null!;
    public string descId = "";
    [NotCopied] private FinalRewardType shown;

    public void UpdateBar(SingleFinalRewardData reward, bool hasoriginPos = false, Vector3 worldPos = default)
    {
        shown = reward.rewardType;
        if (NewPlayerDataBarPanel.ResourceScreens is not { } screens) return;
        // The two nulls stand where the main bar passes its gain text and itself.
        new CurrencyEntry(scrollingNumber, icon, null, null)
            .Gain(screens, reward, NewPlayerDataBarPanel.StartOf(hasoriginPos, worldPos), player => AmountOf(player, reward.rewardType));
    }

    public void ShowAddButtons(bool isOpen)
    {
        if (addBtn != null) addBtn.Object.Active = isOpen;
    }

    /// <summary>
    /// Souls and other types still call GoToShop, but with DoNothing, whereas the main bar sends
    /// souls to the gold.
    /// </summary>
    public void OnClick_AddButton() => Screens.GoToShop(shown switch
    {
        FinalRewardType.Diamond => EShopPanelAction.GoToDiamond,
        FinalRewardType.Money => EShopPanelAction.GoToGold,
        _ => EShopPanelAction.DoNothing,
    });

    public void OnClick_ResourceBar() => NewPlayerDataBarPanel.Explain(infoRect, descId);

    /// <summary>
    /// A reward that is no currency counts as 0.
    /// </summary>
    private static int AmountOf(PlayerDBEntity player, FinalRewardType currency) => currency switch
    {
        FinalRewardType.Money => player.AccountMoney,
        FinalRewardType.Soul => player.AccountSoul,
        FinalRewardType.Diamond => player.AccountDiamond,
        _ => 0,
    };
}
