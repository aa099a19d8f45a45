/*
 * Applies the fair-fight, single-battle and campaign parts of a conclusion. Apply calls each
 * method only if the conclusion holds the matching item, and they write straight into PlayerData,
 * creating missing tables as needed. The fair-fight and campaign steps also report what changed,
 * through FairFight and JustPassedCampaignID, so they read the old records before overwriting
 * them.
 */
namespace ZarnGame;

public partial class ApplyBattleConclusionGOP
{
    /// <summary><c>null</c> unless the battle was a fair fight.</summary>
    public StoreDataForFairFightMatchData? FairFight { get; private set; }

    /// <summary>The id of the campaign that this battle passed for the first time, else <c>null</c>.</summary>
    public string? JustPassedCampaignID { get; private set; }

    private void ApplyFairFight(PlayerData playerData, PvPFairFightPlayerMainDBEntity after)
    {
        var eventKey = after.eventkey;
        // Read before the round changes, because the same call at the end gives the new best; a
        // negative result counts as 0.
        var bestBefore = Math.Max(0, playerData.GetBestWinOfPvPFairFight(eventKey));
        var round = playerData.GetCurrentPvPFairFightRoundData(eventKey);
        // Each tuple is (before, after). It must be filled before the round is updated in place
        // below; without a current round, before is 0.
        FairFight = new StoreDataForFairFightMatchData
        {
            eventKey = eventKey,
            nowWinTuple = (round?.thisRoundWinTime ?? 0, after.thisRoundWinTime),
            nowLoseTuple = (round?.thisRoundLoseTime ?? 0, after.thisRoundLoseTime),
            nowCharWinTuple = (round?.thisRoundSpecificCharWinTime ?? 0, after.thisRoundSpecificCharWinTime),
        };
        // A running round keeps its object and takes over only these four figures; otherwise the
        // received round itself is added to the event's list.
        if (round != null)
        {
            round.nowElo = after.nowElo;
            round.thisRoundWinTime = after.thisRoundWinTime;
            round.thisRoundLoseTime = after.thisRoundLoseTime;
            round.thisRoundSpecificCharWinTime = after.thisRoundSpecificCharWinTime;
        }
        else
        {
            var events = playerData.playerPvPFairFightOverallData ??= [];
            events.TryAdd(eventKey, []);
            events[eventKey].Add(after);
        }
        FairFight.bestWinTuple = (bestBefore, playerData.GetBestWinOfPvPFairFight(eventKey));
    }

    public static void ApplySingleBattle(PlayerData playerData, UpdateSingleBattleData update)
    {
        var key = update.mainKey;
        var best = playerData.highestPointOfEachSingleBattle ??= [];
        // A tie replaces the stored fight: with 500 stored, another 500 is saved and 499 is not.
        if (update.singleFight is { } fight && (!best.TryGetValue(key, out var known) || fight.score >= known.score)) best[key] = fight;
        // A negative index leaves the stored one alone; any other overwrites it without
        // comparison.
        if (update.maxRewardIndex >= 0) (playerData.highestRewardIndexGetOfEachSingleBattle ??= [])[key] = update.maxRewardIndex;
        (playerData.participateTimeOfEachSingleBattle ??= [])[key] = update.participateTime;
    }

    private void ApplyCampaign(PlayerData playerData, PlayerCampaignDBEntity record)
    {
        // A mission id without a table row is ignored, and its record is not stored.
        if (CampaignExcelManager.Instance.GetDataByID(record.mission_id) is not { } row) return;
        var campaigns = playerData.campaignDBEntity ??= [];
        // Must run before the record is stored, or this very success would look like an earlier
        // one.
        if (record.isSuccess && row.customFightID == record.mission_id && campaigns.GetValueOrDefault(record.mission_id) is not { isSuccess: true })
            JustPassedCampaignID = row.id;
        campaigns[record.mission_id] = record;
    }
}
