namespace ZarnGame.Client;

/// <summary>Scrolls the shop to one of its pages.</summary>
public class Tutorial_GoToShopPage : Tutorial_SubFunctionBase
{
    /// <summary>An <see cref="EShopPanelAction"/>; anything else scrolls nowhere.</summary>
    public string shopPage = "";

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        if (Enum.TryParse<EShopPanelAction>(shopPage, out var page)) Screens.GetPanel<ShopPanel>().ShopAction_GoToPivot(page);
        Finish(callFinishAction: true);
    }
}
