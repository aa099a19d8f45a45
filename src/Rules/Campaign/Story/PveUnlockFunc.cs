using System.Collections.Frozen;

namespace ZarnGame;

/// <summary>The functions that a <see cref="PveUnlockRule"/> can name. A stage that the table lacks counts as cleared.</summary>
public static class PveUnlockFunc
{
    private static readonly FrozenDictionary<string, Function> funcTable =
        new Function[] { None, Never, PassStage, PassPreviousStage, PassCertainStage, ArenaCheck }.ToFrozenDictionary(static function => function.Method.Name);

    public delegate bool Function(PlayerData player, PveUnlockRule rule, PvEStoryModeStageExcelEntity? stage);

    private static PvEStoryModeStageExcelManager Stages => PvEStoryModeStageExcelManager.Instance;

    public static Function? GetMethod(string name) => funcTable.GetValueOrDefault(name);

    public static bool None(PlayerData player, PveUnlockRule rule, PvEStoryModeStageExcelEntity? stage) => true;

    public static bool Never(PlayerData player, PveUnlockRule rule, PvEStoryModeStageExcelEntity? stage) => false;

    public static bool PassStage(PlayerData player, PveUnlockRule rule, PvEStoryModeStageExcelEntity? stage) =>
        stage != null && player.hasCompleteCampaign(stage.BattleID);

    public static bool PassPreviousStage(PlayerData player, PveUnlockRule rule, PvEStoryModeStageExcelEntity? stage) =>
        stage != null && (Stages.GetPreviousStage(stage.ID) is not { } previous || PassStage(player, rule, previous));

    /// <summary>The parameters are a series id and a stage number.</summary>
    public static bool PassCertainStage(PlayerData player, PveUnlockRule rule, PvEStoryModeStageExcelEntity? stage) =>
        Stages.GetStage(rule.Number(1), rule.Number(2)) is not { } named || PassStage(player, rule, named);

    /// <summary>The parameter is an arena level that the player has reached at some time.</summary>
    public static bool ArenaCheck(PlayerData player, PveUnlockRule rule, PvEStoryModeStageExcelEntity? stage) =>
        player.playerDBEntity is { } account && ArenaExcelManager.Instance.GetDataByELO(account.HighestELO, EArenaType.Standard)?.arenaLv >= rule.Number(1);
}
