namespace ZarnGame.Client;

public abstract class ShopPanelActionBase
{
    public abstract void Execute(ShopPanel panel);
}

public class ShopPanelAction_MovePivot(EShopPanelAction shopAction) : ShopPanelActionBase
{
    private readonly EShopType? shopType;

    /// <summary>Goes to the tab that shows a shop of that type, else to the first.</summary>
    public ShopPanelAction_MovePivot(EShopType shopType) : this(EShopPanelAction.GoToTop) => this.shopType = shopType;

    /// <summary>The type of shop that a jump leads to; <c>null</c> if it names none.</summary>
    public static EShopType? TargetOf(EShopPanelAction action) => action switch
    {
        EShopPanelAction.GoToGold => EShopType.RegularCash,
        EShopPanelAction.GoToDiamond => EShopType.RegularDiamond,
        EShopPanelAction.GoToEmoji => EShopType.DailyEmoji,
        EShopPanelAction.GoToSoul => EShopType.RegularSoul,
        EShopPanelAction.GoToTopOfDaily => EShopType.DailyRefresh,
        EShopPanelAction.GoToSubscribe => EShopType.Subscriptions,
        EShopPanelAction.GoToConsumable => EShopType.RegularPlayerItem,
        EShopPanelAction.GoToGacha or EShopPanelAction.GoToGachaTicket => EShopType.Gacha,
        EShopPanelAction.GoToMultiplayerGacha => EShopType.MultiplayerGacha,
        EShopPanelAction.GoToSelfReceiveReward => EShopType.SelfReceiveReward,
        _ => null,
    };

    public override void Execute(ShopPanel panel)
    {
        if (shopType is not { } type || !panel.GoToPivot_ByType(type)) panel.ShopAction_GoToPivot(shopAction);
    }

    public override string ToString() => $"Move Pivot = {shopType?.ToString() ?? shopAction.ToString()}";
}

/// <summary>Goes to the tab of a slot and opens its details; the plain jump is used if no tab has the slot.</summary>
public class ShopPanelAction_MovePivot_ShowInfo(EShopPanelAction shopAction, string excelGroupID) : ShopPanelAction_MovePivot(shopAction)
{
    public override void Execute(ShopPanel panel)
    {
        if (!panel.GoToSlot(slot => slot.excelGroupId == excelGroupID)) base.Execute(panel);
        var view = panel.rightContent.GetSlotBaseByExcelGroupID(excelGroupID);
        if (view is ShopSlot_Packages package) package.OnPressInfoBtn();
        else if (view != null) view.OnPressButton();
    }

    public override string ToString() => $"{base.ToString()} And Show Info:";
}

/// <summary>Goes to the tab that shows one particular shop; several tabs may hold shops of its type.</summary>
public class ShopPanelAction_GoToShop(string shopId) : ShopPanelActionBase
{
    public override void Execute(ShopPanel panel) => panel.GoToSlot(slot => slot.shopMainId == shopId);
}

/// <summary>Rebuilds the panel, which covers every tab.</summary>
public class ShopPanelAction_RefreshMain(string mainKey) : ShopPanelActionBase
{
    public override void Execute(ShopPanel panel) => panel.SetData();

    public override string ToString() => $"Refresh Main = {mainKey}";
}
