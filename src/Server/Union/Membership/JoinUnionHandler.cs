/*
 * Handle first settles whether the claimed invitation is real, then applies the union's terms and
 * its member limit. The sender either joins at once or, where admission is needed, goes through
 * Apply, which files an application for an officer to decide. The two outcomes have different
 * success codes.
 */
namespace ZarnGame.Server;

/// <summary>
/// Lets the sender in, or files their application. A player whom a member has invited needn't meet the union's terms. Anybody can write an invitation
/// link, so only one that the server delivered counts, and only if no officer has removed the player since.
/// </summary>
public sealed class JoinUnionHandler : RequestHandler<JoinUnionRequest, JoinUnionResponse>
{
    protected override GameOPResultCode Handle(JoinUnionRequest request, JoinUnionResponse response, Account sender)
    {
        if (new JoinUnionGOP().check(sender.Data) is var free and not GameOPResultCode.Success) return free;
        if (Get<Unions>().Find(request.unionKey) is not { } union) return GameOPResultCode.NoSuchUnionError;
        if (request.isInvited && union.Member(request.inviterKey ?? "") == null) return GameOPResultCode.InviterNotValid;
        if (!UnionSettingRules.HasUnlockedUnions(sender)) return GameOPResultCode.ConstraintNotMatchError;

        var joinType = (UnionJoinType)union.Settings.JoinType;
        // A claim that no delivered message bears out doesn't end the request; the player simply
        // counts as uninvited. Someone never removed from this union has no removal time, and the
        // default rules out no invitation.
        var isInvited = request.isInvited
            && Get<PrivateMessages>().CarriedInvitation(request.inviterKey!, sender.Key, union.Key, after: union.RemovalTimes.GetValueOrDefault(sender.Key));
        // The trophy minimum also holds for applications: with 3000 required, an uninvited player
        // at 2900 can't even apply. A false claim of an invitation gets its own code only if the
        // union rejects everybody.
        if (!isInvited && (joinType == UnionJoinType.RejectAll || sender.Player.ELO < union.Settings.TrophyRequired))
            return request.isInvited && joinType == UnionJoinType.RejectAll ? GameOPResultCode.InviterNotValid : GameOPResultCode.ConstraintNotMatchError;
        // Comes before Apply, so a full union takes no applications either.
        if (union.Data.IsFull) return GameOPResultCode.MemberReachLimitError;
        if (!isInvited && joinType == UnionJoinType.NeedAdmission) return Apply(union, sender, request.pendingMessage ?? "");

        Get<UnionMates>().CatchUp(union);
        Get<UnionLogs>().AddNotice(union, UnionNotice.DirectJoinUnion, sender.Player);
        // This also withdraws the sender's open applications, here and elsewhere.
        Get<UnionMembership>().Add(union, sender);
        Get<UnionMates>().Welcome(union, sender);
        Get<Unions>().Announce(union, except: sender.Key);
        // Built after the sender was added, since the next line looks them up among the members.
        response.unionData = Get<Unions>().ViewOf(union);
        response.memberData = response.unionData.unionMembers[sender.Key];
        return GameOPResultCode.SuccessDirectJoinUnion;
    }

    /// <summary>
    /// The checks come before anything is filed, so a refused application leaves no entry. The
    /// message's length is measured as typed, before the banned words are dealt with.
    /// </summary>
    private GameOPResultCode Apply(UnionRecord union, Account sender, string message)
    {
        if (union.Data.pendingMember.Contains(sender.Key)) return GameOPResultCode.AlreadySendToThisUnionError;
        if (union.Data.pendingMember.Count >= UnionApplications.Capacity) return GameOPResultCode.TooManyApplicationsError;
        if (!UnionSettingRules.IsPlainText(message, GameDefinitions.Instance.MAX_UNION_REQUEST_MESSAGE_LETTERS))
            return GameOPResultCode.UnionDescriptionInvalidError;
        Get<UnionMates>().CatchUp(union);
        Get<UnionApplications>().File(union, sender, BanWordExcelManager.Instance.HarmonyString(message));
        return GameOPResultCode.SuccessPendingUnionMessageSend;
    }
}
