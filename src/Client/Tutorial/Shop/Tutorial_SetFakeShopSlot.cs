/*
 * Fills the slots only if the shop is the current panel but finishes either way, so another screen
 * doesn't hold up the step.
 */
namespace ZarnGame.Client;

/// <summary>Makes the open shop show placeholder slots.</summary>
public class Tutorial_SetFakeShopSlot : Tutorial_SubFunctionBase
{
    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        if (Screens.currentPanel is ShopPanel shop) shop.rightContent.SetFakeSlotData();
        Finish(callFinishAction: true);
    }
}
