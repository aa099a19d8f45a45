/*
 * Carries union data, member data or both to a receiver, along with the kind of change and two
 * flags for the user interface. Each part except the result may be left at its default, so a
 * receiver checks unionData and memberData separately.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateUnionDataEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public UnionData? unionData;
    [ProtoMember(30)] public UnionMemberData? memberData;
    [ProtoMember(40)] public UnionEventType type;
    [ProtoMember(50)] public bool forceUpdateUI;
    [ProtoMember(60)] public bool forceUpdateUIShowPopup;

    public UpdateUnionDataEvent() { }

    public UpdateUnionDataEvent(
        GameOPResultCode result,
        UnionData? unionData = null,
        UnionMemberData? memberData = null,
        UnionEventType type = default,
        bool forceUpdateUI = false,
        bool forceUpdateUIShowPopup = false)
    {
        Result = result;
        this.unionData = unionData;
        this.memberData = memberData;
        this.type = type;
        this.forceUpdateUI = forceUpdateUI;
        this.forceUpdateUIShowPopup = forceUpdateUIShowPopup;
    }

    public override int Code => (int)RelayEventCode.UpdateUnionDataEvent;
}

/// <summary>
/// protobuf writes these numbers and not the names, so renumbering a member changes its meaning for
/// a peer that still has the old numbers. Others is 0 and therefore what an event without a given
/// type reports.
/// </summary>
public enum UnionEventType
{
    Others = 0,
    DonateCard = 1,
    CreateUnion = 2,
    KickMember = 3,
    AcceptJoin = 4,
    SharedGiftData = 5,
}
