namespace ZarnGame.Server;

/// <summary>Founds unions, and puts players in and out of them. Rights are checked by the callers, who also announce the change to the union.</summary>
public sealed class UnionMembership : ServerService
{
    /// <summary>A new union with this player as its leader.</summary>
    public UnionRecord Found(Account leader, UnionDBEntity settings) =>
        Found(leader, settings, ComputerUnions.Count + Get<UnionTable>().NextKey());

    public void Add(UnionRecord union, Account account, UnionTitle title = UnionTitle.Member, DateTime? joinTime = null)
    {
        var former = Get<FormerMembers>().Peek(account.Key);
        union.Data.unionMembers[account.Key] = new UnionMemberData
        {
            memberDBEntity = new UnionMemberDBEntity
            {
                Key = checked((int)Get<CounterTable>().Next("union members")),
                UnionKey = union.Key,
                MemberKey = account.Key,
                MemberName = account.Player.AccountName,
                Title = title,
                JoinUnionTime = joinTime ?? Now,
                DonationPointAcquiredDaily = former?.LeaveUnionTime.Date == Now.Date ? former.DonationPointAcquiredDaily : 0,
            },
        };
        account.Data.playerUnion = new UnionData { unionDB = new UnionDBEntity { UnionKey = union.Key } };
        Get<FormerMembers>().Remove(account.Key);
        Get<UnionApplications>().WithdrawAllOf(account.Key);
        Get<Friendships>().SendToFriendsOf(account.Key);
    }

    /// <summary>The player gets the cards that their request has gathered, and keeps today's points. The last member takes the union with them.</summary>
    /// <param name="reason">The type of the event that tells the player.</param>
    public void Remove(UnionRecord union, Account account, UnionEventType reason = UnionEventType.Others)
    {
        Get<CardRequests>().SettleOnLeaving(union, account);
        Get<FormerMembers>().Put(account.Key, new NoUnionTempPlayerDataDBEntity
        {
            playerKey = account.Key,
            DonationPointAcquiredDaily = union.Member(account.Key)!.DonationPointAcquiredDaily,
            LeaveUnionTime = Now,
        });
        union.Data.unionMembers.Remove(account.Key);
        account.Data.playerUnion = new UnionData();
        Server.Send(account.Key, new UpdateUnionDataEvent(GameOPResultCode.Success, type: reason));
        Get<Friendships>().SendToFriendsOf(account.Key);
        if (union.MemberKeys.Count > 0) return;

        foreach (var logKey in Get<UnionApplications>().KeysTo(union)) Get<UnionApplications>().Withdraw(union, logKey);
        Get<UnionTable>().Remove(union.Key);
    }

    internal UnionRecord Found(Account leader, UnionDBEntity settings, int key)
    {
        var union = new UnionRecord { Data = { unionDB = new UnionDBEntity { UnionKey = key } } };
        union.Settings.UpdateSetting(settings);
        Get<UnionTable>().Put(key, union);
        Add(union, leader, UnionTitle.Leader);
        return union;
    }

    private sealed class FormerMembers() : RecordTable<string, NoUnionTempPlayerDataDBEntity>("union_former_members");
}
