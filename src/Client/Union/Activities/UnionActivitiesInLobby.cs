using static ZarnGame.Client.ActivityViews;

namespace ZarnGame.Client;

/// <summary>
/// Keeps the runs, the player's boss fights and the rewards of the territory war up to date for the union's hints and rules, as no event announces them.
/// </summary>
internal sealed class UnionActivitiesInLobby : LobbyFeature
{
    private static bool HasNewRun => UnionActivityExcelManager.Instance.GetList()
        .Exists(static row => row.GetIsOpen(TimeControl.GetNowTime()) && RunOf(row.activityType)?.IsActivityFinished(TimeControl.GetNowTime()) != false);

    public override void OnShow(MainPanel lobby)
    {
        if (Player.UnionKey < 0) return;
        if (!HasNewRun && !Player.IsUnionActivityOpen(EUnionActivityType.ShoppingEvent)) LoadWarRewards();
        else new ShoppingRunLoader().Load(UnionActivityDBEntity.CurrentRun, 0, static (_, board) =>
        {
            Player.myPlayRecordList = board?.selfRawRecord ?? [];
            LoadWarRewards();
        });
    }

    private static void LoadWarRewards()
    {
        if (RunOf(EUnionActivityType.TerritoryFightEvent) is not { } run || run.GetState(TimeControl.GetNowTime()) != ESingleBattleState.RewardTime) return;
        var war = TerritoryController.Instance;
        war.RequestActivityInfo(run.Key, () => war.RequestStageReward(static () => ClientDataController.Instance.NotifyChanged(PlayerChange.Union)));
    }
}
