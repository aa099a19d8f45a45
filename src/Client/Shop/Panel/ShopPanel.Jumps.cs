using Engine;

namespace ZarnGame.Client;

// Other screens queue a jump to a tab. The queue waits while new goods are on their way, and then runs one action a frame.
public partial class ShopPanel
{
    [NotCopied] private readonly Queue<ShopPanelActionBase> queueForUpdate = [];

    public void SetLastAction(EShopPanelAction action) => EnqueueShopAction(new ShopPanelAction_MovePivot(action));

    public void SetLastAction(EShopType shopType) => EnqueueShopAction(new ShopPanelAction_MovePivot(shopType));

    public void SetLastActionForSkinUse(EShopPanelAction action, string excelGroupID) =>
        EnqueueShopAction(new ShopPanelAction_MovePivot_ShowInfo(action, excelGroupID));

    public void EnqueueShopAction(ShopPanelActionBase action) => queueForUpdate.Enqueue(action);

    public void ShopAction_GoToPivot(EShopPanelAction action)
    {
        if (action == EShopPanelAction.GoToTop) GoToFirstPage();
        else if (ShopPanelAction_MovePivot.TargetOf(action) is { } type) GoToPivot_ByType(type);
        if (action == EShopPanelAction.GoToGachaTicket) rightContent.OnClickBuyGachaTicketBtn();
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    /// <returns>Whether a shop of that type is shown.</returns>
    public bool GoToPivot_ByType(EShopType shopType) => GoToSlot(slot => Player.GetShopByShopId(slot.shopMainId)?.shopType == shopType);

    public void GoToPivot_ByKey(string tabId) => Press(ShownButtons.FirstOrDefault(button => button.shopMainGroupExcel.ID == tabId));

    public void GoToFirstPage() => Press(ShownButtons.FirstOrDefault());

    /// <summary>Selects the first tab that holds such a slot, if there is one, and scrolls to the slot.</summary>
    public bool GoToSlot(Predicate<ShopSlotDBEntity> isWanted)
    {
        if (!Press(ShownButtons.FirstOrDefault(button => button.sortedSlots.Exists(isWanted)))) return false;
        rightContent.ScrollTo(isWanted);
        return true;
    }

    private bool Press(ShopMainBtn? button)
    {
        if (button == null) return false;
        button.OnClick_ShowRightContent();
        tabList.ShowRow(button);
        return true;
    }

    private void RunNextAction()
    {
        if (!waitingForResponse && queueForUpdate.TryDequeue(out var action)) action.Execute(this);
        tutorailPanelState = waitingForResponse ? BusyState : queueForUpdate.Count;
    }
}
