/*
 * Admits, charges and refunds fights whose campaign may belong to a story stage. StageOf leads
 * from a campaign id to its stage; without one there is no fee, and the campaign's own opening
 * rule applies. Admit only checks the fee, Arrange takes it and ReturnFee gives it back, with
 * CostOf as the one source of the amount.
 */
namespace ZarnGame.Server;

/// <summary>The campaigns that a player chooses: story stages, those of the campaign panel, and the tutorial's fights.</summary>
public class CampaignMode : ScriptedFightMode
{
    public CampaignMode() : base(EGameMode.BattleCampaign) { }

    protected CampaignMode(EGameMode gameMode) : base(gameMode) { }

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        // The base check comes first because it proves that otherParams holds exactly one id,
        // which StageOf then reads.
        var result = base.Admit(request, response, sender);
        if (!result.IsGeneralSuccsess() || StageOf(request.mmInputData!.otherParams[0]) is not { } stage) return result;
        // The refill precedes the check, so the fee is judged against the refilled count.
        new CheckAndRefillPVEPermission_GOP(Now).execute(sender.Data);
        result = FeeOf(stage).check(sender.Data);
        response.shouldUpdatePVEPermission = true;
        // A forecast, since nothing is taken yet: 3 left at a cost of 1 answers 2, and 0 left
        // answers 0 rather than -1.
        response.newPVEPermission = Math.Max(0, sender.Player.PVEStoryPermissionCount - CostOf(stage));
        return result;
    }

    /// <summary>The permission is only taken here, as the room opens, so a start that comes to nothing costs none.</summary>
    public override void Arrange(BattleSetting setting, List<Participant> participants)
    {
        // Read before base.Arrange, which may reverse the list and put the opponent first.
        var player = Accounts[participants[0].Key];
        base.Arrange(setting, participants);
        if (StageOf(setting.targetCampaignId) is { } stage) FeeOf(stage).execute(player.Data);
    }

    public override void ReturnFee(BattleRoom room, RoomSeat seat, RoomClosedEvent notice)
    {
        // A stage that needs no permission cost 0, so there is nothing to return.
        if (StageOf(room.Setting.battleSetting.targetCampaignId) is not { NeedPermission: true } stage) return;
        var player = Accounts[seat.PlayerKey];
        new CheckAndRefillPVEPermission_GOP(Now).execute(player.Data);
        new AdjustPVEPermission_GOP(CostOf(stage)).execute(player.Data);
        notice.storyPermissionCount = player.Player.PVEStoryPermissionCount;
    }

    /// <summary>
    /// A stage needs both its series and itself open, and a series without a row counts as locked
    /// because null is not true.
    /// </summary>
    protected override bool IsUnlocked(CampaignExcelEntity campaign, PlayerData player) => StageOf(campaign.id) is { } stage
        ? PvESeriesDataExcelManager.Instance.GetDataByID(stage.seriesID)?.CheckUnlock(player) == true && stage.CheckUnclok(player)
        : campaign.IsOpenFor(player) && !campaign.StandsInForArenaBattle;

    private static PvEStoryModeStageExcelEntity? StageOf(string campaignId) => PvEStoryModeStageExcelManager.Instance.GetStoryStageByCampaign(campaignId);

    private static int CostOf(PvEStoryModeStageExcelEntity stage) => stage.NeedPermission ? 1 : 0;

    private static AdjustPVEPermission_GOP FeeOf(PvEStoryModeStageExcelEntity stage) => new(-CostOf(stage));
}

/// <summary>A new player's first campaign, which the client opens with the prologue.</summary>
public sealed class FirstTutorialMode() : CampaignMode(EGameMode.FirstTutorial);
