/*
 * An open application lives in three places: a row here, the applicant's key in the union's
 * pendingMember, and a log entry whose key the row shares. File creates all three; Decide and
 * Withdraw clear the first two, and turn the entry into a notice or delete it. Filing also
 * schedules a delayed decision by a computer officer, which a person may forestall. Joining any
 * union withdraws the player's other applications through WithdrawAllOf.
 */
namespace ZarnGame.Server;

/// <summary>The open applications, by the key of their log entry.</summary>
internal sealed class UnionApplications : RecordTable<int, PendingRecordDBEntity>, IStartHook
{
    /// <summary>So many to one union can be open at a time.</summary>
    public const int Capacity = 50;

    private const int FewestSecondsToDecide = 5;
    private const int MostSecondsToDecide = 60;

    public UnionApplications() : base("union_applications")
    {
        Index("player_key", static application => application.SendPlayer);
        Index("union_key", static application => application.DesireUnionKey);
    }

    /// <summary>
    /// Gives each stored application a new wait, so that those filed before a restart still get
    /// decided.
    /// </summary>
    public void OnStart() => Keys($"ORDER BY key").ForEach(LetComputerDecideLater);

    public List<int> KeysTo(UnionRecord union) => Keys($"WHERE union_key = {union.Key}");

    public void File(UnionRecord union, Account applicant, string message, DateTime? time = null)
    {
        union.Data.pendingMember.Add(applicant.Key);
        // Members check an application against the pending players when its entry arrives.
        Get<Unions>().Announce(union);
        // The entry comes before the row because the log assigns the key that both share.
        var key = Get<UnionLogs>().Add(union, applicant.Player, ChatLogType.Pending, [message], time).LogKey;
        Put(key, new PendingRecordDBEntity { Key = key, SendPlayer = applicant.Key, DesireUnionKey = union.Key, ApplyTime = Now });
        LetComputerDecideLater(key);
    }

    /// <summary>The officer's right and the room in the union have been checked.</summary>
    public void Decide(UnionRecord union, Account officer, string applicantKey, bool isAccepted)
    {
        // Single throws unless exactly one row matches. JoinUnionHandler keeps to that by refusing
        // a second application to the same union.
        var key = Keys($"WHERE player_key = {applicantKey} AND union_key = {union.Key}").Single();
        // The row must be gone before Add runs below: Add calls WithdrawAllOf, which would
        // otherwise find this application too and delete the log entry that has just become a
        // notice.
        Remove(key);
        union.Data.pendingMember.Remove(applicantKey);
        var notice = isAccepted ? UnionNotice.AcceptPendingRequest : UnionNotice.RejectPendingRequest;
        Get<UnionLogs>().ReplaceByNotice(union, union.Data.unionLogData[key], notice, officer.Player);
        if (isAccepted)
        {
            var applicant = Accounts[applicantKey];
            Get<UnionLogs>().AddNotice(union, UnionNotice.AcceptedJoinUnion, applicant.Player);
            Get<UnionMembership>().Add(union, applicant);
            Get<UnionMates>().Welcome(union, applicant);
            // The new member gets the whole union in this event, and is therefore left out of the
            // announcement at the end.
            Get<Unions>().Send(applicantKey, Get<Unions>().ViewOf(union), UnionEventType.AcceptJoin);
        }
        else if (Accounts.Peek(applicantKey)!.IsComputer) Get<UnionMates>().PauseRecruiting(union);
        Get<Unions>().Announce(union, except: applicantKey);
    }

    public void Withdraw(UnionRecord union, int key)
    {
        // Reads the applicant from the row, so it has to stand before the row's removal.
        union.Data.pendingMember.Remove(this[key].SendPlayer);
        Remove(key);
        Get<UnionLogs>().Remove(union, key);
        Get<Unions>().Announce(union);
    }

    public void WithdrawAllOf(string playerKey)
    {
        foreach (var application in PeekAll($"WHERE player_key = {playerKey}")) Withdraw(Get<UnionTable>()[application.DesireUnionKey], application.Key);
    }

    /// <summary>
    /// Schedules the decision and looks everything up again when the time comes, as the members may
    /// have changed by then.
    /// </summary>
    private void LetComputerDecideLater(int key) =>
        Server.After(TimeSpan.FromSeconds(RandomGenerator.nextInt(FewestSecondsToDecide, MostSecondsToDecide + 1)), () =>
        {
            // Gone if somebody decided or the application was withdrawn during the wait.
            if (Peek(key) is not { } application) return;
            var union = Get<UnionTable>()[application.DesireUnionKey];
            // The first computer member with the right decides, and accepts unless the union is
            // full. Without such a member the application stays open for a person.
            if (union.Members.FirstOrDefault(member => member.Title.CanDeterminePendingMember() && Accounts.Peek(member.MemberKey)!.IsComputer) is { } officer)
                Decide(union, Accounts[officer.MemberKey], application.SendPlayer, isAccepted: !union.Data.IsFull);
        });
}
