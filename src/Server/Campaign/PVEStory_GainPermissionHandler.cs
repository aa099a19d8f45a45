/*
 * Exchanges an admitted ad for story permissions. Handle admits the ad, refills the count and,
 * below the maximum, lets TryUseSpare count the grant against the day's limit before the gain is
 * added.
 */
namespace ZarnGame.Server;

/// <summary>A spare story permission for an ad. The placement's row says how many a day.</summary>
public sealed class PVEStory_GainPermissionHandler : RequestHandler<PVEStory_GainPermissionRequest, PVEStory_GainPermissionResponse>
{
    private const AdPlacementType Placement = AdPlacementType.increasePVEStoryPermission;

    protected override GameOPResultCode Handle(PVEStory_GainPermissionRequest request, PVEStory_GainPermissionResponse response, Account sender)
    {
        var result = Get<AdRecordTable>().Admit(sender, Placement, request.adKey);
        if (!result.IsGeneralSuccsess()) return result;
        new CheckAndRefillPVEPermission_GOP(Now).execute(sender.Data);
        // At the maximum or above, the first condition already fails, so no spare is counted.
        if (sender.Player.PVEStoryPermissionCount < GameDefinitions.Instance.PVE_STORY_PERMISSION_MAX && !TryUseSpare(sender.Key))
            return GameOPResultCode.ShopItemPayment_TokenNotEnough;
        result = new AdjustPVEPermission_GOP(GameDefinitions.Instance.PVE_STORY_PERMISSION_GAIN_BY_AD).execute(sender.Data);
        response.afterPermissionCount = sender.Player.PVEStoryPermissionCount;
        return result;
    }

    private bool TryUseSpare(string playerKey)
    {
        var table = Get<SparePermissionTable>();
        // A record from another day counts as 0, so the limit starts afresh each day without any
        // cleanup.
        var used = table.Peek(playerKey) is { } known && known.Day == Now.Date ? known.Used : 0;
        table.Put(playerKey, new() { Day = Now.Date, Used = used + 1 });
        // Compares the count from before this call: with a limit of 3, calls that find 0, 1 and 2
        // pass and one that finds 3 fails. Without a row limited by times per day, there is no
        // limit.
        return AdTokenExcelManager.Instance.GetDataByID($"{Placement}") is not { constraintType: TimeTokenConstraintType.TimesPerDay } token
            || used < token.usableTimesPerDay;
    }
}
