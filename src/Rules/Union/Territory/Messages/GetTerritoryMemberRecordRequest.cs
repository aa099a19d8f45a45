/*
 * Asks for member records of one territory activity, optionally naming a union and a player or
 * setting the flag for the caller alone. Only activityKey must be given; the others start as 0,
 * null and false.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryMemberRecordRequest : RequestBase
{
    [ProtoMember(1)] public int activityKey;
    [ProtoMember(2)] public int unionKey;
    [ProtoMember(3)] public string? playerKey;
    [ProtoMember(4)] public bool onlyRequestSelf;

    public GetTerritoryMemberRecordRequest() { }

    public GetTerritoryMemberRecordRequest(int activityKey, int unionKey = 0, string? playerKey = null, bool onlyRequestSelf = false)
    {
        this.activityKey = activityKey;
        this.unionKey = unionKey;
        this.playerKey = playerKey;
        this.onlyRequestSelf = onlyRequestSelf;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryMemberRecordOperation;
}
