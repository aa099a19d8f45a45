using Engine;

namespace ZarnGame.Client;

/// <summary>
/// What finished battles have brought and the client's copy of the player doesn't hold yet. The lobby takes each part when it animates
/// it. A reconnect loads records that hold all of it, and with them a new, empty instance.
/// </summary>
public sealed class PendingBattleGains
{
    private static readonly WorldLocal<PendingBattleGains?> Current = new();

    private readonly PlayerData player;

    private PendingBattleGains(PlayerData player) => this.player = player;

    public static PendingBattleGains Instance
    {
        get
        {
            var player = Player;
            return Current.Value?.player == player ? Current.Value : Current.Value = new(player);
        }
    }

    /// <summary>The new rating if it has risen.</summary>
    public int? NextELO { get; set; }

    /// <summary>The rating on the ladder, with what the lobby hasn't shown yet.</summary>
    public int ELO => NextELO ?? player.playerDBEntity!.ELO;

    /// <summary>Chests for the free chest slots.</summary>
    public List<ChestDBEntity> FadeInChests { get; } = [];

    public FinalRewardData Rewards { get; set; } = new();

    /// <summary>Already applied; kept for the animation.</summary>
    public (int Before, int After)? CrownProgress { get; set; }

    /// <summary>Missions and achievements that have moved, as they stood before. Already applied; kept for the notification.</summary>
    public List<PlayerMissionDBEntity> ProgressedMissions { get; } = [];

    public bool HasRewards => FadeInChests.Count > 0 || Rewards.rewards.Count > 0;

    public void Add(ApplyBattleConclusionGOP conclusion)
    {
        NextELO = conclusion.RaisedELO;
        FadeInChests.AddRange(conclusion.WonChests);
        Rewards.rewards.AddRange(conclusion.Rewards?.rewards ?? []);
        CrownProgress = conclusion.CrownProgress ?? CrownProgress;
    }

    public void AddMissions(List<PlayerMissionDBEntity> missions) => ProgressedMissions.AddRange(missions);

    /// <summary>Applies whatever is left, without animation.</summary>
    public void ApplyAll()
    {
        if (NextELO is { } elo) player.playerDBEntity!.ELO = elo;
        player.AddChests(FadeInChests);
        if (Rewards.rewards.Count > 0) new ApplyFinalRewardGOP(Rewards).execute(player);
        NextELO = null;
        Rewards = new();
        FadeInChests.Clear();
    }
}
