namespace ZarnGame.Server;

/// <summary>
/// What computer accounts do in a union with people. Nothing runs while those are away: what fell due is made up when one of them logs in, and
/// then every minute.
/// </summary>
internal sealed partial class UnionMates : CalendarJob, ILoginHook
{
    /// <summary>Of a longer absence only this much is made up in the chat.</summary>
    private static readonly TimeSpan LongestMakeUp = TimeSpan.FromHours(20);

    private static readonly TimeSpan GiftInterval = TimeSpan.FromDays(2);
    private static readonly TimeSpan RecruitInterval = TimeSpan.FromMinutes(10);
    private static readonly TimeSpan RecruitPause = TimeSpan.FromDays(1);

    /// <summary>The first one comes soon, so that a founder doesn't sit alone in the chat.</summary>
    private static readonly TimeSpan FirstRecruitDelay = TimeSpan.FromMinutes(1);

    /// <summary>Computer accounts join a person's new union until it has this many members.</summary>
    private const int RecruitedSize = 12;

    public override bool SkipsMissedDates => true;

    public override DateTime NextAfter(DateTime time)
    {
        // Counting from the minute before now skips a long break in one step.
        var minutes = Math.Max(time.Ticks / TimeSpan.TicksPerMinute, Now.Ticks / TimeSpan.TicksPerMinute - 1);
        return new DateTime((minutes + 1) * TimeSpan.TicksPerMinute);
    }

    public override void Settle(DateTime due)
    {
        foreach (var key in Server.Presence.OnlineKeys.Select(key => Accounts.Peek(key)!.Data.UnionKey).Distinct().ToList())
        {
            if (Get<UnionTable>().Find(key) is { } union) CatchUp(union);
        }
    }

    public void OnLoggedIn(Account account)
    {
        if (Get<Unions>().Of(account) is { } union) CatchUp(union, arriving: account.Key);
    }

    public void StartRecruiting(UnionRecord union) => union.NextRecruitTime = Now + FirstRecruitDelay;

    /// <summary>An officer has turned a computer account down. They may want to keep to themselves, so the next one doesn't follow at once.</summary>
    public void PauseRecruiting(UnionRecord union)
    {
        if (union.NextRecruitTime != null) union.NextRecruitTime = Now + RecruitPause;
    }

    /// <summary>Does in order of time what has fallen due.</summary>
    /// <param name="arriving">A member who is logging in, and so has missed all of it.</param>
    public void CatchUp(UnionRecord union, string? arriving = null)
    {
        var earliest = Now - LongestMakeUp;
        union.NextChatTime = Later(union.NextChatTime, earliest);
        union.NextRequestTime = Later(union.NextRequestTime, earliest);
        if (union.NextGiftTime < earliest) union.NextGiftTime = Now - LongestMakeUp / 8;

        while (DueDeeds(union, arriving).Where(deed => deed.Time <= Now).MinBy(static deed => deed.Time) is { } next)
        {
            // A source of its own, so that the mates' chatter doesn't shift the server's other draws.
            var seed = unchecked((int)(next.Time.Ticks / TimeSpan.TicksPerSecond) * 31 + union.Key);
            RandomGenerator.RunWith(new SeededRandom(seed), () => next.Do(next.Time));
        }
    }

    private static DateTime Later(DateTime first, DateTime second) => first > second ? first : second;

    private static TimeSpan Minutes(int fewest, int most) => TimeSpan.FromMinutes(RandomGenerator.nextInt(fewest, most + 1));

    /// <summary>Each deed moves its own time on, or ends what it belongs to.</summary>
    private IEnumerable<Deed> DueDeeds(UnionRecord union, string? arriving)
    {
        yield return new(union.NextChatTime, time => Chat(union, time));
        yield return new(union.NextRequestTime, time => AskForCard(union, time));
        yield return new(union.NextGiftTime, time => GiveGift(union, time));
        if (union.NextRecruitTime is { } recruitTime) yield return new(recruitTime, time => Recruit(union, time));
        foreach (var request in union.Data.askingCards.Values)
        {
            yield return new(CardRequestRules.WaitAfter(request.AskTime).End, _ => Expire(union, request));
            if (NextDonor(union, request) is { } donor)
                yield return new(NextDonationTime(request, donor), time => Donate(union, request, donor, time, request.AskingPlayerKey == arriving));
        }
    }

    private List<UnionMemberDBEntity> MatesIn(UnionRecord union) => [.. union.Members.Where(member => Accounts.Peek(member.MemberKey)!.IsComputer)];

    /// <summary>A computer member, brought up to date; <c>null</c> if the union has none.</summary>
    private Account? AnyMate(UnionRecord union, Func<UnionMemberDBEntity, bool>? fits = null) =>
        RandomGenerator.GetRandomOneElementFromList([.. MatesIn(union).Where(fits ?? (static _ => true))]) is { } member
            ? Get<ComputerPlayers>().AccountOf(Get<ComputerPlayers>().ProfileOf(member.MemberKey)!)
            : null;

    private void GiveGift(UnionRecord union, DateTime time)
    {
        union.NextGiftTime = time + GiftInterval;
        if (AnyMate(union) is not { } giver || RandomGenerator.GetRandomOneElementFromList(UnionSharedGiftExcelManager.Instance.GetList()) is not { } gift)
            return;
        Get<UnionGifts>().Give(union, giver.Player, gift.ID, time);
    }

    /// <summary>A mate who looks into the chat counts as a taker of its gifts. Their account gets nothing: it follows from the date alone.</summary>
    private void TakeGifts(UnionRecord union, Account mate)
    {
        var open = union.Data.sharedGifts.Keys.Where(key => Get<Unions>().Execute(mate, new UnionGift_ReceiveGiftGOP(key)).IsGeneralSuccsess()).ToList();
        open.ForEach(key => union.Data.NoteGiftTaken(key, mate.Key));
        if (open.Count > 0) Get<Unions>().Announce(union, UnionEventType.SharedGiftData);
    }

    private void Recruit(UnionRecord union, DateTime time)
    {
        var hasRoom = union.MemberKeys.Count + union.Data.pendingMember.Count < RecruitedSize;
        union.NextRecruitTime = union.MemberKeys.Count < RecruitedSize ? time + RecruitInterval : null;
        if (!hasRoom || union.Settings.JoinType == (int)UnionJoinType.RejectAll || Get<ComputerUnions>().FindRecruit(union) is not { } recruit)
        {
            // Nothing changes while nobody is there, so the rest of the absence needs no more tries.
            if (union.NextRecruitTime != null) union.NextRecruitTime = Now + RecruitInterval;
            return;
        }

        union.FormerRecruits.Add(recruit.Key);
        if (union.Settings.JoinType == (int)UnionJoinType.NeedAdmission)
        {
            Get<UnionApplications>().File(union, recruit, Line(union, "Apply"), time);
            return;
        }
        Get<UnionLogs>().AddNotice(union, UnionNotice.DirectJoinUnion, recruit.Player, time: time);
        Get<UnionMembership>().Add(union, recruit, joinTime: time);
        Get<Unions>().Announce(union);
    }

    private sealed record Deed(DateTime Time, Action<DateTime> Do);
}
