/*
 * Asks for information about a union activity or for its reward, as requestType says.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetUnionActivityInfoRequest : RequestBase
{
    [ProtoMember(10)] public GetUnionActivityInfoType requestType;
    [ProtoMember(20)] public int activityKey;

    public GetUnionActivityInfoRequest() { }

    /// <summary>
    /// Without a key activityKey is 0, which is also what the reader gets when the member is
    /// absent.
    /// </summary>
    public GetUnionActivityInfoRequest(GetUnionActivityInfoType requestType, int activityKey = 0)
    {
        this.requestType = requestType;
        this.activityKey = activityKey;
    }

    public override int Code => (int)RelayOperationCode.GetUnionActivityInfo;
}
