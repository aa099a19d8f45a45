/*
 * Lists the steps of one mission chain, and tells whether the package is bought by whether the
 * player has an entry for that chain. Init names the chain and takes the callbacks, and must run
 * before the popup shows. CreateAndUpdateAllItem then works out each row's state from the entry
 * and the player's progress, and runs again on each show and after each collected reward.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A shop package that pays a reward for each rating milestone: its price before it is bought, afterwards the rewards to collect.</summary>
public class HighestEloRewardPopup : UIPopupBase
{
    [Part] private ItemInHighestEloRewardPop singleItem = null!;
    [Part] private Text moneyForThisText = null!;
    [Part] private SceneObject hasBoughtObject = null!;
    [Part] private SceneObject yetBoughtItem = null!;
    [Part] private Text eloText = null!;
    [Part] private ScrollView scroll = null!;
    [NotCopied] private readonly List<ItemInHighestEloRewardPop> InstantiateDot = [];
    /// <summary>
    /// Picks both the player's entry and the list of steps, so it decides everything the rows show.
    /// </summary>
    [NotCopied] private EMissionChainType chainType = EMissionChainType.None;
    [NotCopied] private Action? buyCallBack;
    [NotCopied] private Action? updateRedHintCallBack;

    /// <summary><c>null</c> until the package is bought.</summary>
    private int? NextIndex => Player.missionChain?.GetValueOrDefault(chainType)?.NextReceiveProgressIndex;

    public void Init(string priceText, ShopSlotDBEntity slot, Action? buy, Action? updateRedHint)
    {
        moneyForThisText.Content = priceText;
        chainType = slot.GetMissionChainTypeInSlot();
        buyCallBack = buy;
        updateRedHintCallBack = updateRedHint;
    }

    public override void OnShow()
    {
        base.OnShow();
        CreateAndUpdateAllItem();
        ScrollToNext();
    }

    /// <summary>Also runs when the confirmation above it has closed, which is when the package may have been bought.</summary>
    public override void OnShowOver()
    {
        base.OnShowOver();
        CreateAndUpdateAllItem();
        ScrollToNext();
    }

    public void CreateAndUpdateAllItem()
    {
        var (next, progress) = (NextIndex, PlayerMissionController.GetProgress_FromMissionChain(chainType, Player));
        eloText.Content = $"{Player.playerDBEntity!.HighestELO}";
        hasBoughtObject.Active = next is not null;
        yetBoughtItem.Active = next is null;
        // A chain without steps gives an empty list, not an error.
        var steps = MissionChainExcelManager.Instance.GetListOfEntityByType(chainType) ?? [];
        // If next is 5, rows 0 to 4 count as received and row 5 is the one to collect. Before
        // purchase next is null, and both comparisons are false for every row.
        InstantiateDot.Fill(singleItem, [.. steps.Index()], (row, step) => row.Init(
            step.Item, isBought: next is not null, hasReceived: step.Index < next, nextToReceive: step.Index == next,
            reachELO: progress >= step.Item.RequireProgress, Onclick_BuyButton, OnCollected));
    }

    public void Onclick_BuyButton() => buyCallBack?.Invoke();

    public void Onclick_ClosePop() => Screens.ClosePopupDirectly<HighestEloRewardPopup>();

    /// <summary>
    /// Needs the rows filled first. Before purchase the index is -1, and once it is past the last
    /// row there is none to find either; ShowRow then gets null.
    /// </summary>
    private void ScrollToNext() => scroll.ShowRow(InstantiateDot.ElementAtOrDefault(NextIndex ?? -1));

    private void OnCollected()
    {
        // The server's answer can come after the popup is destroyed, when there are no rows left
        // to update.
        if (this == null) return;
        CreateAndUpdateAllItem();
        updateRedHintCallBack?.Invoke();
    }
}
