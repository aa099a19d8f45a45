/*
 * Runs a reveal as a state machine: Enter is where myState changes, and it sets the skip button
 * and the hint to match. InitData sorts the content into slots, ShowNextSlot takes one of them per
 * call, and FinishShowingSingle goes on to the change page or the summary. Clicks and the
 * callbacks wired in ConnectStages drive these steps. The content and the chest's landing can come
 * in either order, so the Init state tracks the one and chestJumpFinish the other.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

public partial class GetRewardPanel : IClickHandler
{
    /// <summary>Keeps an impatient second click from skipping the first reward.</summary>
    private const float FirstRewardLockSeconds = 0.3f;

    /// <summary>The entries in reveal order.</summary>
    [NotCopied] private List<SingleChestEssentialReward> slots = [];
    /// <summary>
    /// Index of the next slot to show, and so also the number of slots already taken.
    /// </summary>
    [NotCopied] private int nowIndex;
    [NotCopied] private bool isClickable;
    [NotCopied] private bool chestJumpFinish;

    public enum ChestState
    {
        /// <summary>The content hasn't arrived.</summary>
        Init = 0,
        /// <summary>The closed chest waits for a click.</summary>
        Start = 1,
        /// <summary>The chest shakes.</summary>
        ShowTotalSlots = 2,
        ChooseSelectableCard = 3,
        /// <summary>A reward is on its way; a click cuts that short.</summary>
        ShowSingleSlot = 4,
        FinishPage = 5,
        ShowChangablePage = 6,
        /// <summary>A reward is in place; a click brings the next.</summary>
        ShowSingleSlotStage2 = 7,
    }

    [field: NotCopied]
    public ChestState myState { get; private set; }

    private bool IsSelectableChest => slots.Exists(OffersChoice);

    private bool IsChangableChest => incomeReward.ChangeBudget > 0;

    private GetReward_Chest Chest => mapAndChest.nowUsingChest;

    public void OnPointerClick(PointerEvent e)
    {
        if (isClickable) Onclick_Chest();
    }

    public void Onclick_Chest()
    {
        switch (myState)
        {
            case ChestState.Start:
                // Entered before the shaking starts: a second click then finds a state without a
                // case and can't shake the chest again.
                Enter(ChestState.ShowTotalSlots);
                Chest.ShakeAndShowTotalSlot();
                mapAndChest.MoveDown();
                break;
            case ChestState.ShowSingleSlot: singleFinalPanel.QuickToDesirePlace(); break;
            case ChestState.ShowSingleSlotStage2: ShowNextSlot(); break;
            case ChestState.ShowChangablePage: changeCardFinalPanel.OnClick_RewardPanel(); break;
        }
    }

    public void OnClick_Skip()
    {
        if (!skipButton.Object.Active) return;
        mapAndChest.MoveDown();
        Chest.PopAnim();
        FinishShowingSingle();
    }

    /// <summary>
    /// With a single card, or no table, there is nothing to choose, and the slot is shown like any
    /// other reward.
    /// </summary>
    private static bool OffersChoice(SingleChestEssentialReward slot) =>
        slot.rewardData!.TypeOfReward == IntermediateRewardType.selectableCard && slot.selectableCardTable?.Count > 1;

    private void ConnectStages()
    {
        mapAndChest.jumpFinishCallback = () =>
        {
            isClickable = chestJumpFinish = true;
            // Enters the same state again, because the hint and the skip button depend on
            // chestJumpFinish, which has just changed.
            Enter(myState);
        };
        Chest.shakeFinishCallback = () =>
        {
            ShowNextSlot();
            StartRoutine(WaitToClick());
        };
        singleFinalPanel.actionWhenTextToDesirePoint = () =>
        {
            // After a skip the state has moved on, and a late arrival must not pull it back.
            if (myState == ChestState.ShowSingleSlot) Enter(ChestState.ShowSingleSlotStage2);
        };
        changeCardFinalPanel.breakFinishCallBack = card =>
        {
            Chest.PopAnim();
            changableCardOnChestPanel.Show(card);
        };
        changeCardFinalPanel.onclickWhenIsBreakingCallBack = () =>
        {
            changableCardOnChestPanel.Hide();
            sky.Calm();
            IgnorePressesUntilPause();
        };
        changeCardFinalPanel.giveupButtonCallBack = ShowSummary;
        totalFinalPanel.FinishShowing = () => finishButton.Object.Active = true;
    }

    private void ResetSteps()
    {
        nowIndex = 0;
        isClickable = false;
        chestJumpFinish = false;
        playerSelect = new();
        slots = [];
        HideStages();
        Enter(ChestState.Init);
    }

    /// <summary>Drops the same chest once more. A finished summary stays as it is.</summary>
    private void BeginAgain()
    {
        if (myState == ChestState.FinishPage)
        {
            if (!finishButton.Object.Active) ShowSummary();
            return;
        }
        // Read before ResetSteps, which sets the state to Init. The content itself outlives the
        // reset in incomeReward.
        var hasContent = myState != ChestState.Init;
        ResetSteps();
        if (hasContent) InitData(incomeReward);
        mapAndChest.StartJump();
    }

    private void InitData(ChestEssentialRewardData content)
    {
        incomeReward = content;
        // A missing table counts as empty; the reveal then goes from the shaking straight to the
        // change page or the summary.
        content.chestRewardDBTable = (content.chestRewardDBTable ?? []).OrderBy(static entry => entry.Value.rewardData!.IndexInChest).ToDictionary();
        slots = [.. content.chestRewardDBTable.Values];
        Enter(ChestState.Start);
    }

    private void Enter(ChestState state)
    {
        myState = state;
        if (state is ChestState.ChooseSelectableCard or ChestState.ShowChangablePage) IgnorePressesUntilPause();
        // The four states form one pattern, so the first two conditions apply to them all. A chest
        // with a choice can't be skipped, as that would pass over the choice.
        skipButton.Object.Active = chestJumpFinish && !IsSelectableChest
            && state is ChestState.Start or ChestState.ShowTotalSlots or ChestState.ShowSingleSlot or ChestState.ShowSingleSlotStage2;
        hintText.Content = state switch
        {
            ChestState.Start when chestJumpFinish => RevealSupport.TextOf("ClickToOpen"),
            ChestState.ShowSingleSlotStage2 => RevealSupport.TextOf(nowIndex < slots.Count ? "ClickForNext" : "ClickToGoOn"),
            _ => "",
        };
    }

    private IEnumerator WaitToClick()
    {
        isClickable = false;
        yield return Wait.Seconds(FirstRewardLockSeconds);
        // Not simply true: if the chest was dropped again during the wait, clicks stay locked
        // until it lands.
        isClickable = chestJumpFinish;
    }

    private void ShowNextSlot()
    {
        Chest.PopAnim();
        if (nowIndex >= slots.Count)
        {
            FinishShowingSingle();
            return;
        }
        var slot = slots[nowIndex++];
        // Also hides the slot counter and both reward panels, so it has to run before they are set
        // up below.
        HideStages();
        // The index has already moved on: with 3 slots, the first reward shows 2 left.
        totalSlotPanel.Show(slots.Count - nowIndex);
        AudioManager.Instance.PlaySound(SoundEvent.ChestSingleGet);
        Enter(OffersChoice(slot) ? ChestState.ChooseSelectableCard : ChestState.ShowSingleSlot);
        if (OffersChoice(slot)) selectFinalPanel.Init(slot, playerSelect, () => Enter(ChestState.ShowSingleSlotStage2));
        else singleFinalPanel.Init(slot, incomeReward.chestBaseData!.mainExcel?.chestFunctionalType ?? ChestFunctionalType.Normal);
    }

    private void FinishShowingSingle()
    {
        if (!IsChangableChest)
        {
            ShowSummary();
            return;
        }
        HideStages();
        Enter(ChestState.ShowChangablePage);
        changeCardFinalPanel.Init(incomeReward, playerSelect);
    }

    private void ShowSummary()
    {
        // Takes the finish button away too; it returns through FinishShowing when the summary is
        // through.
        HideStages();
        Enter(ChestState.FinishPage);
        mapAndChest.Leave();
        totalFinalPanel.Init(incomeReward, playerSelect);
        sky.ThrowConfetti();
        AudioManager.Instance.PlaySound(SoundEvent.ChestFinish);
    }

    private void HideStages()
    {
        Component[] stages =
            [singleFinalPanel, selectFinalPanel, changeCardFinalPanel, changableCardOnChestPanel, totalFinalPanel, totalSlotPanel, finishButton];
        foreach (var stage in stages) stage.Object.Active = false;
        sky.Calm();
    }
}
