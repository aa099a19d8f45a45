/*
 * Wraps a Lottery_Opera, whose editMode names the action, and shares its operation code with
 * GetLotteryTicketResponse. editData may be null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetLotteryTicketRequest : RequestBase
{
    [ProtoMember(10)] public Lottery_Opera? editData;

    public GetLotteryTicketRequest() { }

    public GetLotteryTicketRequest(Lottery_Opera? editData) => this.editData = editData;

    public override int Code => (int)RelayOperationCode.GetLotteryTicketOperation;
}
