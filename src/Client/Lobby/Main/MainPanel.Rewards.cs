using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

// Rewards that wait for the lobby. They are kept in PendingBattleGains, which every login replaces. Applying changes the records at once;
// only the animations wait.
public partial class MainPanel
{
    [Part] public Transform BattleFinish_StartPos = null!;

    // Seconds until each animation starts, and until it counts as over.
    public float BattleFinish_StartMoneyAnimTime;
    public float BattleFinish_StartDamageAnimTime;
    public float BattleFinish_StartChestAnimTime;
    public float BattleFinish_StartEloAnimTime;
    public float BattleFinish_MoneyAnimDelay;
    public float BattleFinish_DamageAnimDelay;
    public float BattleFinish_ChestAnimDelay;
    public float BattleFinish_EloAnimDelay;

    [NotCopied] private readonly List<Routine> waitingAnimations = [];
    [NotCopied] private Vector3? rewardStartPos;
    [NotCopied] private (PlayerDBEntity? Owner, PlayerCampaignDBEntity Record)? notApplyedCamaign;

    /// <summary>The crown mission's progress before the last battle, until its animation starts; otherwise -1.</summary>
    public int beforeApplyMission => Stored.CrownProgress?.Before ?? -1;

    private static bool IsSearching => BattleFlow.Instance.Place is PlayerPlace.Searching or PlayerPlace.Entering;

    private static PendingBattleGains Stored => PendingBattleGains.Instance;

    /// <summary>Where the next stored rewards start their flight; the middle of the island otherwise.</summary>
    public void SetStartPos(Vector3 position) => rewardStartPos = position;

    public void StoreFinalReward(FinalRewardData? newReward)
    {
        Stored.Rewards.AbsorbOtherReward(newReward);
        Stored.Rewards.CompressRewardList();
    }

    public void SaveFadeInChest(List<ChestDBEntity> chests) => Stored.FadeInChests.AddRange(chests.Except(Stored.FadeInChests).ToList());

    public void SaveNextELO(int elo) => Stored.NextELO = elo;

    public void SaveDamageMission(int beforeProgress, int afterProgress) => Stored.CrownProgress = (beforeProgress, afterProgress);

    public void SaveCampaignMission(PlayerCampaignDBEntity campaign) => notApplyedCamaign = (Player.playerDBEntity, campaign);

    public bool HasQueuedRewardsToShow() =>
        Stored.Rewards.rewards.Count > 0 || Stored.FadeInChests.Count > 0
        || Player.playerChest?.Values.Any(static chest => chest.ActiveStatus == EChestActiveStatus.IsOpening) == true;

    /// <returns>Seconds until the last animation is over; 0 if there is none.</returns>
    public float ApplyStoredRewards() => ApplyStored(isAnimated: true);

    public void ApplyStoredRewardsImmediate() => ApplyStored(isAnimated: false);

    /// <returns>The record that was applied; <c>null</c> if none was stored.</returns>
    public PlayerCampaignDBEntity? ApplySavedCampaign()
    {
        if (notApplyedCamaign is not var (owner, campaign) || owner != Player.playerDBEntity) return null;
        notApplyedCamaign = null;
        return (Player.campaignDBEntity ??= [])[campaign.mission_id] = campaign;
    }

    private float ApplyStored(bool isAnimated)
    {
        var stored = Stored;
        stored.Rewards.CompressRewardList();
        var (rewards, crown, chests, elo) = (stored.Rewards, stored.CrownProgress, stored.FadeInChests.ToList(), stored.NextELO);
        var from = rewardStartPos ?? BattleFinish_StartPos.Position;
        stored.ApplyAll();
        stored.CrownProgress = null;
        rewardStartPos = null;

        var delay = 0f;
        if (rewards.rewards.Count > 0)
        {
            Play(BattleFinish_StartMoneyAnimTime, BattleFinish_MoneyAnimDelay, () => ConnectionController.Instance.UpdatePlayerStat(rewards, true, from));
        }
        if (crown is (>= 0 and var before, var after) && before < after)
        {
            Tell(BattleFinish_StartDamageAnimTime, BattleFinish_DamageAnimDelay, feature => feature.OnCrownProgress(before, after, from));
        }
        if (chests.Count > 0) Tell(BattleFinish_StartChestAnimTime, BattleFinish_ChestAnimDelay, feature => chests.ForEach(feature.OnChestWon));
        if (elo is { } rating)
        {
            Player.playerDBEntity!.HighestELO = Math.Max(Player.playerDBEntity.HighestELO, rating);
            Tell(BattleFinish_StartEloAnimTime, BattleFinish_EloAnimDelay, feature => feature.OnRatingRaised(rating, isAnimated ? from : null));
            island.Cheer();
        }
        return delay;

        void Tell(float start, float end, Action<LobbyFeature> hook) => Play(start, end, () =>
        {
            foreach (var feature in Features) hook(feature);
        });

        void Play(float start, float end, Action animation)
        {
            After(isAnimated ? start : 0, animation);
            delay = end;
        }
    }

    private void After(float seconds, Action action)
    {
        if (seconds > 0) waitingAnimations.Add(StartRoutine(Waiting()));
        else action();

        IEnumerator Waiting()
        {
            // A search covers the lobby. If it is cancelled, the animations go on.
            for (var waited = 0f; waited < seconds; waited += IsSearching ? 0 : Clock.FrameTime) yield return null;
            if (Player.playerDBEntity is not null) action();
        }
    }

    /// <summary>The rewards are applied already, so the resource bar catches up without them.</summary>
    private void StopRewardAnimations()
    {
        if (waitingAnimations.Exists(static routine => routine.IsRunning)) ConnectionController.Instance.UpdatePlayerStat();
        foreach (var routine in waitingAnimations) routine.Stop();
        waitingAnimations.Clear();
    }
}
