/*
 * Checks the discount on the client first and sends the request only if that passes; the leaf then
 * waits for Callback, which finishes it or gives it up.
 */
namespace ZarnGame.Client;

/// <summary>Asks the server to start a package's discount. A refusal gives the leaf up.</summary>
public class Tutorial_TriggerShopSlotDiscount : Tutorial_SubFunctionBase
{
    public string packageName = "";

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        var result = new TriggerShopSlotDiscountGOP(packageName).check(Player);
        if (result.IsGeneralSuccsess()) ConnectionController.Instance.SendTriggerShopSlotDiscountRequest(packageName, Callback);
        else Runtime.AbandonLeaf($"the discount on {packageName} can't start: {result}");
    }

    public void Callback(TriggerShopSlotDiscountResponse response)
    {
        // The response may come after the leaf has ended and this component has been destroyed.
        if (this == null) return;
        if (!response.ResultCode.IsGeneralSuccsess())
        {
            Runtime.AbandonLeaf($"the discount on {packageName} was refused: {response.ResultCode}");
            return;
        }
        // Opened before Finish, so the finish actions and the recheck come after the popup.
        if (packageName == DiceSkinPromotePopup.Package) Screens.PopupDirectly<DiceSkinPromotePopup>();
        Finish(callFinishAction: true);
    }
}
