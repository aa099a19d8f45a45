/*
 * Fills the right side of the tab for the event's state. SetRightBottonArea chooses between the
 * target with its bosses and the final tally. OnClick_GoBattle sets needToRecheck, and the next
 * opening refresh uses it up to animate what the fight has changed: the full RefreshItemEffect if
 * more target items are finished than shownTargetCount says, otherwise just the flying
 * ingredients. The routine ends by triggering the target's flash, after which
 * MissionItemAnimStateBehavior runs the stored callback.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

// The right side: the target item with its three ingredients while the bosses can be fought, and the tally afterwards.
public partial class UnionShoppingEventSubPanel
{
    /// <summary>
    /// RefreshItemEffect waits for these fixed times and not for the flights themselves, so a time
    /// shorter than its animation makes the steps overlap.
    /// </summary>
    private const float SecondsToArrive = 0.8f;
    private const float SecondsPerIngredient = 0.6f;
    private const float SecondsToCombine = 1;

    [Part] public SceneObject rightEntityOB = null!;
    [Part] public Image targetImg = null!;
    [Part] public Animator targetitemAnim = null!;
    [Part] public Text txtItemName = null!;
    [Part] public Text txtPointCount = null!;
    [Part] public Text txtOwnCount = null!;
    [Part] public List<GuildEvent_TotalMaterialItem> allMaterials = [];
    [Part] public GuildEvent_TargetInfoPopup detailPopup = null!;
    [Part] public SceneObject rightEndOB = null!;
    [Part] public GuildEvent_TotalMaterialItem targetEndItem = null!;
    [Part] public List<GuildEvent_TotalMaterialItem> allEndMaterials = [];
    [Part] public Text targetEndTotalScore = null!;
    [Part] public GuildEvent_ReceipePopup receipePopup = null!;

    /// <summary>Runs when the target item has flashed.</summary>
    [NotCopied] public Action? afterPlayTargetitemEffectCallback;

    /// <summary>The player has gone to a boss from here, so the next counts are animated.</summary>
    [NotCopied] private bool needToRecheck;
    /// <summary>
    /// Changed through ShowTargetCount alone, so during the animation it still holds the old count.
    /// </summary>
    [NotCopied] private int shownTargetCount;
    [NotCopied] private Routine? countAnimation;

    public void OnClick_TargetInfo() => detailPopup.Object.Active = true;

    /// <summary>
    /// As long as IsInit is false, a click leaves the popup hidden.
    /// </summary>
    public void OnClick_ReceipePopup() => receipePopup.Object.Active = receipePopup.IsInit;

    public void OnClick_GoBattle(UnionBossFightStageDBEntity stage, ShoppingActComponentExcelEntity ingredient, int count)
    {
        // The bosses may still be on show when the event has closed, so this is checked again at
        // the click. The clock below also relies on there being a current run.
        if (!Player.IsUnionActivityOpen(Kind))
        {
            Screens.ShowErrorMessage(GameOPResultCode.UnionActivity_EventIsClosed);
            return;
        }

        var panel = Screens.GetPanel<GuildEventMatchMakingPanel>();
        panel.SetBattleData(stage, OnClick_AddEntryCount);
        panel.SetExcelData(ingredient);
        panel.SetScoreData(count);
        panel.SetClockData(ActivityViews.RunOf(Kind)!.EndOfOpeningTime);
        needToRecheck = true;
        Screens.ShowPanel<GuildEventMatchMakingPanel>();
    }

    /// <summary>Plays the count animation as if one more target item had been finished, for looking at it.</summary>
    public void TestFlyObject() => countAnimation = StartRoutine(RefreshItemEffect(new() { targetItemQuantity = shownTargetCount + 1 }));

    /// <summary>Shows the tally as if the event had just closed, for looking at it.</summary>
    public void TestRefreh()
    {
        if (Player.unionShoppingActivity is { } shopping && ClientDataController.Instance.fromServerData.shoppingActUnionRecord is { } row)
            SetRightBottonArea(ESingleBattleState.ClosingTime, shopping, row);
    }

    private void SetRightBottonArea(ESingleBattleState state, ShoppingActivityDBEntity shopping, ShoppingActUnionLeaderboardItem row)
    {
        // An animation that is still running would go on to write the counts of its older row over
        // the new ones.
        countAnimation?.Stop();
        var ingredients = ShoppingActComponentExcelManager.Instance.GetComponentList(shopping.shoppingActivityTargetId);
        if (ShoppingActTargetExcelManager.Instance.GetDataByID(shopping.shoppingActivityTargetId) is not { } target) return;

        // OpeningTime is the one state with bosses to fight, and any other state shows the tally.
        rightEntityOB.Active = state == ESingleBattleState.OpeningTime;
        rightEndOB.Active = !rightEntityOB.Active;
        if (rightEntityOB.Active) SetOpeningContent(target, ingredients, shopping.stagesInThisActivity, row);
        else SetEndContent(target, ingredients, row);
    }

    private void SetOpeningContent(
        ShoppingActTargetExcelEntity target, List<ShoppingActComponentExcelEntity> ingredients, List<UnionBossFightStageDBEntity> stages,
        ShoppingActUnionLeaderboardItem row)
    {
        targetImg.Sprite = StaticDataGetter.LoadUnionEventIcon(target.targetImage);
        txtItemName.Content = target.itemName;
        txtPointCount.Content = $"{target.score}";
        detailPopup.SetData(target);
        // Widget, ingredient and stage are paired by position, so the order of the three lists has
        // to agree.
        foreach (var (widget, ingredient, stage) in allMaterials.Zip(ingredients, stages))
        {
            widget.SetExcelData(ingredient);
            widget.SetGoBattleDBData(stage, this);
        }

        // A hidden tab sets its counts at once. The flag is cleared in that case too, so the
        // animation isn't made up for later.
        var isAnimated = needToRecheck && Object.ActiveInHierarchy;
        needToRecheck = false;
        // With 2 target items shown and 3 in the row, the full sequence runs and sets the counts
        // itself, hence the return. With 2 in both, the ingredients fly to their new counts below.
        if (isAnimated && row.targetItemQuantity > shownTargetCount)
        {
            countAnimation = StartRoutine(RefreshItemEffect(row));
            return;
        }

        ShowTargetCount(row.targetItemQuantity);
        foreach (var (index, widget) in allMaterials.Index())
        {
            if (isAnimated) widget.FlyMaterial(row.GetMaterialCount(index));
            else widget.SetOwn(row.GetMaterialCount(index));
        }
    }

    private void SetEndContent(ShoppingActTargetExcelEntity target, List<ShoppingActComponentExcelEntity> ingredients, ShoppingActUnionLeaderboardItem row)
    {
        receipePopup.SetData(ingredients);
        targetEndItem.SetTargetData(target);
        targetEndItem.SetEndOwn(row.targetItemQuantity);
        foreach (var (index, (widget, ingredient)) in allEndMaterials.Zip(ingredients).Index())
        {
            widget.SetExcelData(ingredient);
            widget.SetEndOwn(row.GetMaterialCount(index));
        }

        // Summed last, after the widgets have been given their counts and scores.
        targetEndTotalScore.Content = $"{targetEndItem.totalScore + allEndMaterials.Sum(static widget => widget.totalScore)}";
    }

    private void ShowTargetCount(int count)
    {
        shownTargetCount = count;
        txtOwnCount.Content = Counts.Times(count);
    }

    /// <summary>The new ingredients arrive, the finished sets are taken out of them, and these fly into the target.</summary>
    private IEnumerator RefreshItemEffect(ShoppingActUnionLeaderboardItem row)
    {
        // The row's ingredient counts no longer contain the finished sets, so these are added back
        // for the first flight. With 2 items shown and 3 in the row, 4 needed for a set and 1 left
        // over, the widget first rises to 1 + 1 * 4 = 5.
        var finished = row.targetItemQuantity - shownTargetCount;
        foreach (var (index, widget) in allMaterials.Index()) widget.FlyMaterial(row.GetMaterialCount(index) + finished * widget.needCount);
        yield return Wait.Seconds(SecondsToArrive);

        foreach (var (index, widget) in allMaterials.Index())
        {
            // Takes the finished sets out again, from 5 to 1 in that example, one widget after the
            // other.
            widget.RefreshWithAnim(row.GetMaterialCount(index));
            yield return Wait.Seconds(SecondsPerIngredient);
        }

        foreach (var widget in allMaterials)
            GuildEvent_TotalMaterialItem.Fly(finished * widget.needCount, widget.itemImg, targetImg, widget.GetImagePathName());
        // The ingredients' flights start together, so a single wait covers them.
        yield return Wait.Seconds(SecondsToCombine);

        ShowTargetCount(row.targetItemQuantity);
        // Stored before the trigger, because the end of the flash runs it. It holds the number of
        // newly finished items, which can't be worked out from shownTargetCount any more after the
        // line above.
        afterPlayTargetitemEffectCallback = () => GuildEvent_TotalMaterialItem.Fly(finished, targetImg, guildIcon, "UnionEventIcon/Icon1");
        targetitemAnim.SetTrigger("PlayEffect");
    }
}
