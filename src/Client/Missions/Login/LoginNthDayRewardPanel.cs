/*
 * Shows the steps of the LoginNthDayReward mission chain, all but the last made from a prefab and
 * the last in an item of its own. The base's Init calls ShowDays, which compares each index with
 * the chain's NextReceiveProgressIndex and sets toReceiveObject if that step is due. A click sends
 * the claim at once or first asks about paying diamonds, and the answer redraws the panel.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A new player's gifts for their first days. The last one stands apart, and costs diamonds once its day has passed.</summary>
public class LoginNthDayRewardPanel : LoginRewardPanelBase
{
    private const string buttonCate = "LoginRewardPanelBtn";
    private const int HighlightedIndex = 1;

    [Part] public SingleDayObjectInLoginRewardPanel lastRewardItem = null!;

    /// <summary>A late last day counts as due even without the diamonds, so that the player learns its price.</summary>
    public static bool IsDue(GameOPResultCode state) => state.IsGeneralSuccsess() || state == GameOPResultCode.LoginNthDay_NotEnoughDiamondToRegainLast;

    public void OnClick_GetThisDayReward()
    {
        if (toReceiveObject == null) return;
        var claim = new ReceiveLoginNthDayRewardGOP();
        var isPossible = claim.check(Player).IsGeneralSuccsess();
        if (!claim.ShouldReceiveLastRewardByDiamond)
        {
            Send();
        }
        else if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is { } question)
        {
            var text = Localizer.GetLocalization(SingleDayObjectInLoginRewardPanel.loginRewardCate, "useDiamondToRegetText");
            question.SetText(string.Format(text, GameDefinitions.Instance.DIAMOND_REQUIRED_TO_REGET_LAST_REWARD));
            question.ButtonRightDel = Send;
            // Without enough diamonds the question still opens and names the price, because IsDue
            // lets that state through, but its right button can't be used.
            question.btnR.SetInteractableAndGrey(isPossible);
        }
    }

    protected override string ShowDays()
    {
        var steps = MissionChainExcelManager.Instance.GetListOfEntityByType(EMissionChainType.LoginNthDayReward)!;
        var next = Player.missionChain?.GetValueOrDefault(EMissionChainType.LoginNthDayReward)?.NextReceiveProgressIndex ?? 0;
        var state = new ReceiveLoginNthDayRewardGOP().check(Player);
        // With seven steps, indices 0 to 5 go to the prefab and 6 to lastRewardItem. The chain
        // needs at least one step, as Range rejects a negative count.
        dayObjects.Fill(singleDayObjectPrefab, [.. Enumerable.Range(0, steps.Count - 1)], InitOneRewardInstance);
        InitOneRewardInstance(lastRewardItem, steps.Count - 1);
        // The result code's name is the localization key, so renaming a code also changes which
        // caption is looked up.
        return Localizer.GetLocalization(buttonCate, $"{state}");

        void InitOneRewardInstance(SingleDayObjectInLoginRewardPanel day, int index)
        {
            var isLast = day == lastRewardItem;
            day.Init(steps[index], hasReceive: index < next, hasSpecialEffect: isLast || index == HighlightedIndex, isLast);
            if (index == next && IsDue(state)) toReceiveObject = day;
        }
    }

    private void Send() => new ReceiveLoginNthDayRewardRequestAndResponseHandler(response => ReceiveResponseCallBack(response.directRewards)).Send();
}
