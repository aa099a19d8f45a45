namespace ZarnGame;

/// <summary>The system notices of the log. A member's name is its <see cref="UnionSystemLogData.TextId"/>, an id of the category "UnionLog".</summary>
public enum UnionNotice
{
    CreateUnion,
    DirectJoinUnion,
    AcceptedJoinUnion,
    AcceptPendingRequest,
    RejectPendingRequest,
    EditSetting,
    Promote,
    Demote,
    KickMember,
    LeaveUnion,
}
