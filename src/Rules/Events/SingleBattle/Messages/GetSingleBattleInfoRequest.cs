/*
 * Asks for the state of the single-battle event that mainId names; GetSingleBattleInfoResponse
 * shares its operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetSingleBattleInfoRequest : RequestBase
{
    [ProtoMember(10)] public string? mainId;

    public GetSingleBattleInfoRequest() { }

    public GetSingleBattleInfoRequest(string? mainId) => this.mainId = mainId;

    public override int Code => (int)RelayOperationCode.GetSingleBattleInfoOperation;
}
