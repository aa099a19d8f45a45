/*
 * Answers the purchase of an interval payment with a result code and, if the sender has one, the
 * payment record. Code equals the request's, which ties the two together.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BuyIntervalPaymentResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(20)] public IntervalPaymentDBEntity? intervalePayment;

    public BuyIntervalPaymentResponse() { }

    public BuyIntervalPaymentResponse(GameOPResultCode result, IntervalPaymentDBEntity? intervalePayment = null)
    {
        this.result = result;
        this.intervalePayment = intervalePayment;
    }

    public override int Code => (int)RelayOperationCode.BuyIntervalPaymentOperation;
}
