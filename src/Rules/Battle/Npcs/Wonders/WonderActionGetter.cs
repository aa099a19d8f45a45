/*
 * Sends a player's stop at a wonder to the rule for the wonder's type, and holds the helpers that
 * the rules share. The private constructor fills the table once for the single Instance, and
 * OnStay looks the type up there and returns the rule's display actions. The rules pick their
 * players with the two Collect methods and size their effect with GetWonderTotalValue.
 */
namespace ZarnGame;

public delegate List<DisplayActionBase> OnStayDelegate(PlayerBase player, BattleModel model, WonderSundry wonder);

/// <summary>What each type of wonder does for its owners when a player stops at it.</summary>
public partial class WonderActionGetter
{
    private readonly Dictionary<EWonderType, OnStayDelegate> wonderActionTable;

    public static WonderActionGetter Instance { get; } = new();

    private WonderActionGetter() => wonderActionTable = new()
    {
        [EWonderType.Empty] = OnStay_Empty,
        [EWonderType.ResearchCenter] = OnStay_ResearchCenter,
        [EWonderType.MissileBase] = OnStay_MissileBase,
        [EWonderType.TacticCenter] = OnStay_TacticCenter,
        [EWonderType.FinancialCenter] = OnStay_FinancialCenter,
    };

    public List<DisplayActionBase> OnStay(PlayerBase player, BattleModel model, WonderSundry wonder)
    {
        if (player == null || model == null || wonder == null) throw new DAExecuteExcetion(null, "Wonder onStay Data Error!!");
        // A type without an entry in the table does nothing, so a new type needs a rule registered
        // in the constructor.
        return wonderActionTable.TryGetValue(wonder.wonderType, out var act) ? act(player, model, wonder) : [];
    }

    /// <summary>
    /// The cost is the same for each level, as targetLevel is not read.
    /// </summary>
    public int GetCostOfLevelUpWonder(int targetLevel) => GameDefinitions.Instance.BATTLE_WONDER_NEW_COST;

    public List<EWonderType> getAllowWonderType(ArenaExcelEntity? arena) => arena?.GetAllowWonderType() ?? [];

    public List<PlayerBase> CollectAllyOfRace(BattleModel model, int race) =>
        model.alivePlayers.FindAll(player => player.info.belongRace == race);

    public List<PlayerBase> CollectEnemyOfRace(BattleModel model, int race) =>
        model.alivePlayers.FindAll(player => player.info.belongRace != race);

    /// <summary>What the wonder is worth to each of so many targets; its owners' accounts add power.</summary>
    public int GetWonderTotalValue(List<PlayerBase> players, WonderSundry wonder, int totalTargets)
    {
        // The highest power level among the given accounts counts, not their sum; with no players
        // it is 1.
        var power = players.Count == 0 ? 1 : players.Max(static player => player.info.playerLevelExcel!.WonderPowerLevel);
        var type = wonder.wonderType.ToString();
        // Both the level row and the power row must exist for this type, as a missing one fails
        // here.
        var strength = LevelRow(wonder).param1 * WonderPowerExcelManager.Instance.GetDataBy_WonderID_Power(type, power)!.param1;
        // The strength is split evenly and rounded down: 50 * 1.5 = 75 over two targets gives 37
        // each.
        return (int)MathF.Floor(1f / totalTargets * strength);
    }

    private static WonderLevelExcelEntity LevelRow(WonderSundry wonder) =>
        WonderLevelExcelManager.Instance.GetDataBy_WonderID_Level(wonder.wonderType.ToString(), wonder.level)!;
}
