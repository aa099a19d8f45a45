namespace ZarnGame.Server;

/// <summary>All veterans of a server are elders of the same computer union, with a day's chat, open card requests and a gift to take.</summary>
internal sealed class UnionSample : ServerService, IAccountStageHook
{
    private const int UnionKey = 10;

    /// <summary>After the collection's sample: mates ask for cards that the veteran can spare.</summary>
    public override int Order => 5;

    public void Advance(Account account, AccountStage stage)
    {
        account.Data.SetFlag("MentionUnionOpens", "true");
        if (stage != AccountStage.Veteran) return;
        var union = Get<Unions>().Find(UnionKey)!;
        Get<UnionMembership>().Add(union, account, UnionTitle.Elder, Now.AddDays(-150));
        union.Member(account.Key)!.TotalDonatePoint = 420;
        Get<UnionMates>().CatchUp(union);
        Get<Unions>().Announce(union);
        account.Player.LastReadUnionMsgTime = account.Player.LastReadUnionCardMsgTime = Now.AddHours(-3);
    }
}
