/*
 * Carries the decision on a pending member, named by player key and log key. Leaving out the later
 * arguments sends log key 0 and AccectOrRefuse as false, so an approval must be explicit.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DeterminePendingUnionMemberRequest : RequestBase
{
    [ProtoMember(10)] public string? playerKey;
    [ProtoMember(20)] public int logKey;
    [ProtoMember(30)] public bool AccectOrRefuse;

    public DeterminePendingUnionMemberRequest() { }

    public DeterminePendingUnionMemberRequest(string? playerKey, int logKey = 0, bool accectOrRefuse = false)
    {
        this.playerKey = playerKey;
        this.logKey = logKey;
        AccectOrRefuse = accectOrRefuse;
    }

    public override int Code => (int)RelayOperationCode.DeterminePendingUnionMemberOperation;
}
