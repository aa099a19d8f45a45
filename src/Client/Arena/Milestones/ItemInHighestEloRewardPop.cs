/*
 * Shows one step in the state that HighestEloRewardPopup works out for it: for sale, waiting,
 * ready to collect or collected. Init runs again at each refresh and sets the whole state anew,
 * and the two buttons report back through the callbacks it was given.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One rating milestone with its reward.</summary>
[NeedsRect]
public class ItemInHighestEloRewardPop : Component
{
    private const string Category = "UIHighestEloRewardPanel";

    [Part] private SceneObject shiningBar = null!;
    [Part] private Text eloToUnlockText = null!;
    [Part] private Transform populateRewardPlace = null!;
    [Part] private ButtonAnimationComponent collectButton = null!;
    [Part] private SceneObject hasCollectedObject = null!;
    [Part] private SceneObject notBoughtCanReceiveObj = null!;
    [Part] private SceneObject notBoughtCannotReceiveObj = null!;
    [NotCopied] private MissionChainExcelEntity? thisChainItemExcel;
    [NotCopied] private bool canPress;
    [NotCopied] private Action? callBackPayButton;
    [NotCopied] private Action? onCollected;

    public void Init(MissionChainExcelEntity step, bool isBought, bool hasReceived, bool nextToReceive, bool reachELO, Action buy, Action collected)
    {
        // Refreshes mostly bring the same step again, so the reward widgets are rebuilt only for a
        // different one.
        if (step != thisChainItemExcel)
        {
            populateRewardPlace.RemoveAllChilds();
            if (RewardContentExcelManager.Instance.GetDataByID(step.RewardID) is { } reward) RewardWidgets.Create(reward, populateRewardPlace);
        }
        thisChainItemExcel = step;
        callBackPayButton = buy;
        onCollected = collected;
        // Rewards are collected in order: a reached milestone still waits while an earlier one is
        // uncollected.
        canPress = nextToReceive && reachELO;
        eloToUnlockText.Content = Localizer.GetTextOrName(Category, "playerNeedEloToUnlock", step.RequireProgress);
        notBoughtCanReceiveObj.Active = !isBought && reachELO;
        notBoughtCannotReceiveObj.Active = !isBought && !reachELO;
        hasCollectedObject.Active = hasReceived;
        collectButton.Object.Active = isBought && !hasReceived;
        shiningBar.Active = canPress;
        // Always takes presses and only looks disabled, so that a press too early reaches
        // Onclick_FetchRewardBtn and gets its message.
        collectButton.SetInteractable(interactable: true, showInteractable: canPress);
    }

    public void Onclick_FetchRewardBtn()
    {
        // The step can't be null here, because canPress becomes true only in Init, after the step
        // is set.
        if (canPress) ConnectionController.Instance.SendReceiveMissionChainCurrentReward(thisChainItemExcel!.missionChainType, _ => onCollected?.Invoke());
        else Screens.ShowLifeTimeMessage(Localizer.GetLocalization(Category, "cantReceiveError"));
    }

    public void Onclick_PayBtn() => callBackPayButton?.Invoke();
}
