namespace ZarnGame.Server;

/// <summary>The week-old account has read its welcome mail. The veteran has friends, a conversation, an invitation and more mail.</summary>
internal sealed class FriendsSample : ServerService, IAccountStageHook
{
    private const int FriendCount = 4;

    public override int Order => 20;

    public void Advance(Account account, AccountStage stage)
    {
        if (stage == AccountStage.WeekOld) new ReadNewMailGOP(account.Data.playerMail!.Keys.First()).execute(account.Data);
        else
            // A source of its own, so that the sample doesn't shift the server's other draws.
            RandomGenerator.RunWith(new SeededRandom(int.Parse(account.Key)), () => AdvanceVeteran(account));
    }

    private void AdvanceVeteran(Account account)
    {
        var (computers, messages) = (Get<ComputerFriends>(), Get<PrivateMessages>());
        List<string> keys = [.. computers.NearestTo(account).Take(FriendCount + 1)];
        foreach (var key in keys[..FriendCount]) Get<Friendships>().Add(account.Key, key);
        Get<FriendInvitations>().Invite(Accounts[keys[FriendCount]], account);

        messages.Deliver(keys[0], account.Key, computers.Line("Hello", keys[0], account.Key), Now.AddHours(-5));
        messages.Deliver(account.Key, keys[0], UrlBuildAndParse.ParseEmojiString("Hello"), Now.AddHours(-4));
        messages.Deliver(keys[0], account.Key, computers.Line("Battle", keys[0], account.Key), Now.AddHours(-3));

        if (ArenaExcelManager.Instance.GetDataByLv(account.Player.ArenaLV, EArenaType.Standard)?.getEnterRankReward is { } template)
            Get<PostOffice>().Send(account.Key, template.id, null, $"{account.Player.ArenaLV}");
        new IncreaseMissionChainProgressGOP(EMissionChainType.InvitationCode, 2).execute(account.Data);
    }
}
