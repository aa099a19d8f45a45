using static ZarnGame.Client.ActivityViews;

namespace ZarnGame.Client;

/// <summary>Keeps the runs and the player's boss fights up to date for the union's hints and rules, as no event announces a new run.</summary>
internal sealed class UnionActivitiesInLobby : LobbyFeature
{
    private static bool HasNewRun => UnionActivityExcelManager.Instance.GetList()
        .Exists(static row => row.GetIsOpen(TimeControl.GetNowTime()) && RunOf(row.activityType)?.IsActivityFinished(TimeControl.GetNowTime()) != false);

    public override void OnShow(MainPanel lobby)
    {
        if (Player.UnionKey < 0 || !(HasNewRun || Player.IsUnionActivityOpen(EUnionActivityType.ShoppingEvent))) return;
        new ShoppingRunLoader().Load(UnionActivityDBEntity.CurrentRun, 0, static (_, board) => Player.myPlayRecordList = board?.selfRawRecord ?? []);
    }
}
