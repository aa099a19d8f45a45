/*
 * Answers a request to clear the "new" mark of cards with a result code and an optional list of
 * ids, under the request's own operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CancelNewCardFlagResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<int>? missionIDList;

    public CancelNewCardFlagResponse() { }

    public CancelNewCardFlagResponse(GameOPResultCode result, List<int>? missionIDList = null)
    {
        Result = result;
        this.missionIDList = missionIDList;
    }

    public override int Code => (int)RelayOperationCode.CancelNewCardFlagOperation;
}
