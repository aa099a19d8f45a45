namespace ZarnGame.Server;

/// <summary>Lets a computer account of the first arenas enter a person's code now and then, so that the reward track also moves for who plays alone.</summary>
internal sealed class Newcomers : ServerService, ILoginHook
{
    private const int DaysBetween = 3;

    /// <summary>The owners for whom a newcomer is on the way.</summary>
    private readonly HashSet<string> awaited = [];

    public void OnLoggedIn(Account account)
    {
        if (account.IsComputer || !IsDue(account) || !awaited.Add(account.Key)) return;
        Server.OnRollback(() => awaited.Remove(account.Key));
        Server.After(TimeSpan.FromMinutes(RandomGenerator.nextDouble(5, 15)), () =>
        {
            awaited.Remove(account.Key);
            if (IsDue(Accounts.Peek(account.Key)!)) Enter(Accounts[account.Key]);
        });
    }

    private static int ProgressOf(Account owner) => owner.Data.missionChain?.GetValueOrDefault(EMissionChainType.InvitationCode)?.NowProgress ?? 0;

    private bool IsDue(Account owner)
    {
        var last = MissionChainExcelManager.Instance.GetListOfEntityByType(EMissionChainType.InvitationCode)![^1].RequireProgress;
        return ProgressOf(owner) < Math.Min(last, ((Now - owner.Player.registerTime).Days + DaysBetween - 1) / DaysBetween);
    }

    private void Enter(Account owner)
    {
        List<ComputerProfile> beginners =
            [.. Get<ComputerPlayers>().Profiles.Where(static profile => profile.Arena.arenaLv <= GameDefinitions.Instance.MAX_ENTER_INVITATION_CODE_ARENA_LV)];
        var newcomer = Get<ComputerPlayers>().PeekAt(beginners[(int.Parse(owner.Key) + ProgressOf(owner)) % beginners.Count]);
        Get<InvitationCodes>().Redeem(newcomer, owner);
        Get<InvitationCodes>().RewardOwner(newcomer, owner);
    }
}
