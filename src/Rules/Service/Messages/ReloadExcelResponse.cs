/*
 * Reports how a reload went with nothing but a result code, under the same operation code as
 * ReloadExcelRequest.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReloadExcelResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ReloadExcelResponse() { }

    public ReloadExcelResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ReloadExcelOperation;
}
