/*
 * Shows how many boss fights are left and leads through getting another. RecheckEntry redraws the
 * count and the add button, and has to be called again after a purchase. OnClick_AddEntryCount
 * asks the player first, and the confirmation goes to the request either directly or by way of an
 * ad.
 */
using Engine;

namespace ZarnGame.Client;

// The boss fights that are left today, and getting one more.
public partial class UnionShoppingEventSubPanel
{
    [Part] public Text txtEntryCount = null!;
    [Part] public Text txtDailyFree = null!;
    [Part] public SceneObject AddEntryButton = null!;

    /// <summary>
    /// Minus 1 while the player has no data of the event. It is read anew at each use, so after an
    /// ad it is the key of that moment.
    /// </summary>
    private static int nowShopActivityKey => Player.unionShoppingActivity?.key ?? -1;

    private static GameDefinitions Settings => GameDefinitions.Instance;

    public void RecheckEntry()
    {
        // A negative remainder is shown as 0.
        txtEntryCount.Content = $"{Math.Max(0, EntriesLeft)}";
        txtDailyFree.Content = ActivityViews.ShoppingText("DailyFree", Settings.UNION_ACTIVITY_ENTER_STAGE_TIME);
        AddEntryButton.Active = EntriesLeft < 1 && Settings.UNION_ACTIVITY_ABLE_TO_BUY_ENTRY;
    }

    public void OnClick_AddEntryCount()
    {
        if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is not { } question) return;
        question.ButtonRightDel = OnClick_ComfirmBuyActivityTicket;
        question.SetText(ActivityViews.ShoppingText(
            Settings.UNION_ACTIVITY_BOSS_FIGHT_USE_AD_REPLACE_BUY ? "AdBuyTicket" : "BuyTicket",
            Settings.UNION_ACTIVITY_RESET_REQUIRE_DIAMOND,
            Player.GetActivityTicketsBoughtToday(nowShopActivityKey),
            Settings.UNION_ACTIVITY_RESET_TIME_PER_DAY));
    }

    private static void OnClick_ComfirmBuyActivityTicket()
    {
        // The operation that Send passes along is checked here first, so a refusal shows up before
        // an ad is played or a request goes out.
        var result = new BuyUnionActivityTicketGOP(nowShopActivityKey).check(Player);
        if (!result.IsGeneralSuccsess()) Screens.ShowErrorMessage(result, ActivityViews.MessageTime);
        else if (Settings.UNION_ACTIVITY_BOSS_FIGHT_USE_AD_REPLACE_BUY)
            AdKitIntegrator.Instance.ExecuteADFunction(AdPlacementType.buyUnionShoppingTicket, Player, callback_Ad);
        else new BuyUnionActivityTicketRequestAndResponseHandler(nowShopActivityKey).Send();
    }

    private static void callback_Ad(EAdHandleResultType result, RewardedAdRecordDBEntity? adRecord, bool isRewarded)
    {
        // The ad's record and its reward flag count just for AdIsSuccessWatched. Any other result
        // falls back to NoAdKey and false.
        var watched = result == EAdHandleResultType.AdIsSuccessWatched ? adRecord : null;
        new BuyUnionActivityTicketRequestAndResponseHandler(nowShopActivityKey, null, watched?.key ?? AdRules.NoAdKey, watched != null && isRewarded).Send();
    }
}
