/*
 * Request for a list of replays; the choice of list lies wholly in the setting it wraps.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetListReplayRequest : RequestBase
{
    [ProtoMember(10)] public GetListReplaySetting? setting;

    public GetListReplayRequest() { }

    public GetListReplayRequest(GetListReplaySetting? setting) => this.setting = setting;

    public override int Code => (int)RelayOperationCode.GetListReplayOperation;
}
