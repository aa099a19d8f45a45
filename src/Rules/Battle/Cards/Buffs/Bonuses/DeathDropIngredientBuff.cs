namespace ZarnGame;

/// <summary>In a boss fight everybody else gets ingredients when the holder dies.</summary>
public class DeathDropIngredientBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : VariableAbilityBuffBase(startGameBuff, indexList)
{
    private readonly int dropSetCount = startGameBuff.intParam;

    public int GetDropItemCount(BattleModel? model) => (UnionBossFightExcelManager.StageOf(model)?.neededQuantity ?? 0) * dropSetCount;

    public override List<DisplayActionBase>? OnPlayerDeath(PlayerBase player, BattleModel model) => UnionBossFightExcelManager.StageOf(model) is { } stage
        ? [.. model.players.Where(other => other != player).Select(other => new ModifyPlayerIngredientDA(
            other.playerIndex, stage.ingredientType, GetDropItemCount(model), useSound: false, shouldLog: true))]
        : null;

    /// <summary>It outlasts its holder, so that the result can tell the drop from what was bought.</summary>
    public override List<DisplayActionBase> OnRemoveSelf(BattleModel model) => [];

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => UnionBossFightExcelManager.StageOf(dataModel) is { } stage
        ? RowText(ShoppingActComponentExcelManager.GetIngredientName(stage.ingredientType), GetDropItemCount(dataModel))
        : base.GetRealDesc(player, dataModel);
}
