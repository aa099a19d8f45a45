namespace ZarnGame.Server;

/// <summary>What a grant gave, as responses carry it.</summary>
/// <param name="Chests">They are ready to be opened; <c>null</c> if there are none.</param>
public sealed record GrantedRewards(FinalRewardData Rewards, List<ChestDBEntity>? Chests);

/// <summary>Grants rewards on the server. The client applies the same list and adds the same chests when the response arrives.</summary>
public sealed class Rewards : ServerService
{
    /// <summary>Executes a claim, and grants its reward unless the claim is refused.</summary>
    public GameOPResultCode Claim<T>(Account account, T claim, out FinalRewardData? rewards, out List<ChestDBEntity>? chests) where T : GameOPBase, IRewardClaim
    {
        rewards = null;
        chests = null;
        if (claim.execute(account.Data).IsGeneralSuccsess()) (rewards, chests) = Grant(account, claim.ClaimedRewardId);
        return claim.result;
    }

    /// <param name="contentIds">Rows of <see cref="RewardContentExcelEntity"/>; unknown ids are skipped.</param>
    public GrantedRewards Grant(Account account, params IEnumerable<string> contentIds)
    {
        MissionRewardFunction.GetListReward(account.Data, contentIds, out var rewards, out var chests);
        return Grant(account, rewards, chests);
    }

    /// <summary>Applies the list, and stores the chests with their content.</summary>
    public GrantedRewards Grant(Account account, FinalRewardData rewards, List<IntermediateChestDBGroup>? chests = null)
    {
        new ApplyFinalRewardGOP(rewards).execute(account.Data);
        return new(rewards, chests is { Count: > 0 } ? chests.ConvertAll(roll => Get<ChestTable>().Give(account, roll)) : null);
    }
}
