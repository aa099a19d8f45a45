/*
 * Plays queued draws one round at a time and adds each round's items to the buyer's data as the
 * round is set up. Open queues the draws and shows the popup; OnShow, and later Onclick_OK, take
 * the next round through SetUIByNowShowingReward. A click on the knob moves the phase from Waiting
 * to Turning, the end of the knob's animation calls StartShowItemsAnimation for Revealing, and the
 * last item leads to Finished. Onclick_Skip jumps to Finished from any earlier phase. The click
 * handlers act only in the phases they belong to.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Reveals bought draws: the player turns the machine's knob, and the items appear one by one. It also adds them to the player's data.</summary>
public class GetGachaRewardPopup : UIPopupBase, IClickHandler
{
    /// <summary>
    /// In seconds, and also waited after the last item: ten items take about 3 seconds before the
    /// OK button appears.
    /// </summary>
    private const float interval_of_rewardItemAnimation = 0.3f;

    [Part] public SceneObject btn_OK = null!;
    [Part] public SceneObject btn_Skip = null!;
    [Part] private SceneObject btn_Turn = null!;

    /// <summary>Lies over the items during the reveal, when a click goes on instead of explaining an item.</summary>
    [Part] private SceneObject revealCover = null!;
    [Part] private Animator gachaMachineAnim = null!;
    [Part] private GachaMachineView machine = null!;
    [Part] private Image gachaEggRarityImg = null!;
    [Part] private SceneObject oneRewardPanel = null!;
    [Part] private SceneObject manyRewardPanel = null!;
    [Part] private RectTransform singleRewardListTrans = null!;
    [Part] private RectTransform manyRewardListTrans = null!;
    [Part] private Text itemNameText = null!;
    [Part] private Text itemRarityText = null!;
    [Part] private Image itemRarityImg = null!;

    /// <summary>A reconnect replaces the player's data with one that has the items already, so each purchase remembers whose it is.</summary>
    [NotCopied] private readonly Queue<(string GachaId, List<GachaItemExcelEntity> Items, PlayerData Buyer)> allGachaRewardToShowQueue = [];
    [NotCopied] private readonly List<GachaRewardItem_Base> rewardsUI = [];
    [NotCopied] private Routine? showItemAnimation_Co;
    /// <summary>
    /// A field rather than a local of Reveal, because a click has to know which item is being
    /// shown.
    /// </summary>
    [NotCopied] private int nowPlayItemIndex;
    /// <summary>
    /// The number of items drawn, which chooses the panel. rewardsUI can be shorter, as an item
    /// without a prefab gets no widget.
    /// </summary>
    [NotCopied] private int itemCount;
    [NotCopied] private Phase phase;

    private enum Phase
    {
        Waiting,
        Turning,
        Revealing,
        Finished,
    }

    public override bool AutoHideByBlackBackground => false;

    /// <param name="buyer">The player's data as it was when the answer came.</param>
    public static void Open(Dictionary<string, List<GachaItemExcelEntity>> drawn, PlayerData buyer)
    {
        var popup = Screens.GetPopup<GetGachaRewardPopup>();
        // Queued before the popup is shown, since OnShow takes the first round. If it is already
        // open, the new draws wait until the player confirms the current ones.
        popup.AddGachaRewardData(drawn, buyer);
        if (!popup.IsOpen) Screens.PopupDirectly<GetGachaRewardPopup>();
    }

    public void AddGachaRewardData(Dictionary<string, List<GachaItemExcelEntity>> drawn, PlayerData buyer)
    {
        // Each gacha becomes a round of its own, so an answer with two gachas is revealed in two
        // rounds.
        foreach (var (gachaId, items) in drawn) allGachaRewardToShowQueue.Enqueue((gachaId, items, buyer));
    }

    public override void OnShow()
    {
        base.OnShow();
        if (allGachaRewardToShowQueue.Count > 0) SetUIByNowShowingReward();
    }

    public void Onclick_OK()
    {
        // Ignored until the reveal is finished, also when it comes from the phone's back button,
        // so neither can cut a round short.
        if (phase != Phase.Finished || !IsOpen) return;
        if (allGachaRewardToShowQueue.Count > 0) SetUIByNowShowingReward();
        else Screens.ClosePopupDirectly<GetGachaRewardPopup>();
    }

    public override void OnPress_SmartphonePrev() => Onclick_OK();

    public void Onclick_Btn()
    {
        if (phase != Phase.Waiting) return;
        // Changed at once, so a second click can't trigger the knob again. The reveal itself waits
        // for the animation to end.
        phase = Phase.Turning;
        btn_Turn.Active = false;
        gachaMachineAnim.SetTrigger("ClickBtn");
        AudioManager.Instance.PlaySound("LotteryRoll");
    }

    /// <summary>Shows all items at once, also before the knob has turned.</summary>
    public void Onclick_Skip()
    {
        if (phase == Phase.Finished) return;
        StopRoutine(showItemAnimation_Co);
        // Needed because a skip can come while the machine is still on show and the item panels
        // are closed.
        ShowRewardPanel();
        foreach (var widget in rewardsUI) widget.SkipGetReward();
        FinishItemsAnimation();
    }

    /// <summary>A click anywhere turns the knob, and later hurries the reveal on by one item.</summary>
    public void OnPointerClick(PointerEvent e)
    {
        // In Waiting this moves the phase to Turning, so the check below ends the method and the
        // same click doesn't also hurry an item.
        Onclick_Btn();
        if (phase != Phase.Revealing) return;
        StopRoutine(showItemAnimation_Co);
        // The index is valid here, because running past the last item sets Finished. A click on
        // item 3 completes it and goes on with item 4; on the last one, the new routine has
        // nothing to play and finishes the round.
        rewardsUI[nowPlayItemIndex].SkipGetReward();
        showItemAnimation_Co = StartRoutine(Reveal(nowPlayItemIndex + 1));
    }

    public void StartShowItemsAnimation()
    {
        // If the round was skipped, the phase is no longer Turning, and a late call from the
        // animation must not start the reveal again.
        if (phase != Phase.Turning) return;
        ShowRewardPanel();
        showItemAnimation_Co = StartRoutine(Reveal(0));
    }

    private void SetUIByNowShowingReward()
    {
        // The queue must not be empty; both callers check that.
        var (gachaId, items, buyer) = allGachaRewardToShowQueue.Dequeue();
        StopRoutine(showItemAnimation_Co);
        foreach (var widget in rewardsUI) Destroy(widget.Object);
        rewardsUI.Clear();
        phase = Phase.Waiting;
        // Set before the widgets are made, because AddWidget chooses the parent by it.
        itemCount = items.Count;
        oneRewardPanel.Active = false;
        manyRewardPanel.Active = false;
        btn_OK.Active = false;
        gachaMachineAnim.Object.Active = true;
        btn_Turn.Active = true;
        btn_Skip.Active = true;
        if (gachaMachineAnim.IsActiveAndEnabled) gachaMachineAnim.SetTrigger("PlayAgain");

        // Each widget is filled before its item is applied, so that its marks tell what the player had until then.
        foreach (var item in items)
        {
            AddWidget(item);
            new ApplyFinalRewardGOP(item.ToReward()).execute(buyer);
        }
        // Announced once for the whole round, after all items are applied, rather than once per
        // item.
        ClientDataController.Instance.NotifyChanged(PlayerChange.Cards | PlayerChange.Items);
        if (items is [var only]) SetItemNameUI(only);
        // The items are already applied at this point, so an unknown gacha costs only the
        // pictures.
        if (GachaMainExcelManager.Instance.GetDataByID(gachaId) is not { } gacha) return;
        machine.Show(gacha);
        // The capsule shows the highest rarity drawn, by enum order. The appended GachaEgg_R sets
        // a lower bound and keeps Max from failing on an empty list.
        GachaMachineView.ShowEgg(gachaEggRarityImg, gacha, items.Select(static item => item.GachaEggRarity).Append(EGachaEggRarity.GachaEgg_R).Max());
    }

    private void AddWidget(GachaItemExcelEntity item)
    {
        // An item without a prefab is logged and missing from the reveal, but the caller still
        // applies it to the player's data.
        if (StaticDataGetter.FindAsset<SceneObject>("Prefab/Gacha/", item.GachaItemPrefabName) is not { } template)
        {
            Log.Error($"no prefab :{item.GachaItemPrefabName}");
            return;
        }
        rewardsUI.Add(SceneObject.Instantiate(template, itemCount == 1 ? singleRewardListTrans : manyRewardListTrans).GetComponent<GachaRewardItem_Base>()!);
        rewardsUI[^1].Init(item.ToReward());
    }

    /// <summary>
    /// Only used for a round with a single item. Cards show their rarity as text and decorations as
    /// an image; an item that is neither hides both and leaves the name unchanged.
    /// </summary>
    private void SetItemNameUI(GachaItemExcelEntity item)
    {
        itemRarityText.Object.Active = item.CardRow is not null;
        itemRarityImg.Object.Active = item.DecoRow is not null;
        if (item.CardRow is { } card)
        {
            itemNameText.Content = card.cardName;
            itemRarityText.Content = card.cardRarityLocalization;
            itemRarityText.Color = BuyingGachaInfoPanel.CardColors.GetColorOfCard(card.rarityType).Mix(Palette.White, .55f);
        }
        else if (item.DecoRow is { decoRarityExcel: { } rarity } deco)
        {
            itemNameText.Content = item.GachaRewardType == FinalRewardType.DecorationPieces ? deco.itemNameInPieceFormat : deco.itemName;
            itemRarityImg.Sprite = StaticDataGetter.Load_Homeland_Rarity_Icon(rarity.gachaImg);
        }
    }

    /// <summary>
    /// Swaps the machine for the item panel, both for the normal reveal and for a skip. The cover
    /// goes up here and comes down in FinishItemsAnimation, so one must follow the other.
    /// </summary>
    private void ShowRewardPanel()
    {
        phase = Phase.Revealing;
        gachaMachineAnim.Object.Active = false;
        btn_Turn.Active = false;
        oneRewardPanel.Active = itemCount == 1;
        manyRewardPanel.Active = itemCount != 1;
        revealCover.Active = true;
    }

    /// <summary>
    /// Starts at any item, so a click can resume after the one it completed. If no widgets are
    /// left, it goes straight to the end.
    /// </summary>
    private IEnumerator Reveal(int first)
    {
        for (nowPlayItemIndex = first; nowPlayItemIndex < rewardsUI.Count; nowPlayItemIndex++)
        {
            rewardsUI[nowPlayItemIndex].PlayGetReward();
            yield return Wait.Seconds(interval_of_rewardItemAnimation);
        }
        FinishItemsAnimation();
    }

    private void FinishItemsAnimation()
    {
        phase = Phase.Finished;
        revealCover.Active = false;
        btn_OK.Active = true;
        btn_Skip.Active = false;
    }
}
