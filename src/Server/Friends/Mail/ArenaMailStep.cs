namespace ZarnGame.Server;

/// <summary>Sends the entry mail of each level that a rated battle takes a player to for the first time; on the party ladder, once a season.</summary>
public sealed class ArenaMailStep : ConclusionStep
{
    public override void AddTo(Conclusion conclusion)
    {
        var (mode, account) = (conclusion.Outcome.Mode, conclusion.Account);
        int? best = mode.RatingFlag switch
        {
            EBattleConclusionParam.ELO_Normal => mode.ArenaOf(account.Player.HighestELO).arenaLv,
            EBattleConclusionParam.ELO_Multi_FFA => account.Data.ffaPlayerData?.maxArenaRank,
            _ => null,
        };
        for (var level = best + 1; level <= mode.ArenaOf(conclusion.Rating.afterElo).arenaLv; level++)
        {
            if (ArenaExcelManager.Instance.GetDataByLv(level.Value, mode.Ladder)?.getEnterRankReward is { } template)
                Get<PostOffice>().Send(account.Key, template.id, null, $"{level}");
        }
    }
}
