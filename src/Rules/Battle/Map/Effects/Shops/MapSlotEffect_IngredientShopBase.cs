namespace ZarnGame;

/// <summary>A slot that sells ingredients for mana in a union's boss fight. The stage sets price and amount by the shop's level.</summary>
public abstract class MapSlotEffect_IngredientShopBase(int levelOfShop) : MapSlotEffectBase
{
    public int levelOfShop = levelOfShop;

    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) =>
        UnionBossFightExcelManager.StageOf(model) is { } stage
            ? [new SelectBuyIngredientDA(player.playerIndex, stage.ingredientType, AmountIn(stage), PriceIn(stage))]
            : [];

    /// <summary>The picture that the stage assigns to the slot, or <c>null</c>.</summary>
    public string? ReturnTileImageName(BattleController? controller) =>
        StageOf(controller)?.GetMapSlotExcelByLevel(levelOfShop)?.iconName;

    public override string GetRealDesc(string template, BattleController? controller)
    {
        if (StageOf(controller) is not { } stage) return template;
        return string.Format(
            template, PriceIn(stage), AmountIn(stage), ShoppingActComponentExcelManager.GetIngredientName(stage.ingredientType));
    }

    private int PriceIn(UnionBossFightExcelEntity stage) => stage.shopSlotRequireManaList.ElementAtOrDefault(levelOfShop);

    private int AmountIn(UnionBossFightExcelEntity stage) => stage.shopSlotGainIngredient.ElementAtOrDefault(levelOfShop);

    private static UnionBossFightExcelEntity? StageOf(BattleController? controller) =>
        controller?.battleSetting?.guildBossFightData?.stageExcelID is { } id ? UnionBossFightExcelManager.Instance.GetDataByID(id) : null;
}
