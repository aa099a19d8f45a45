/*
 * Requests the purchase of an interval payment, under the same operation code as its response. The
 * parameterless constructor lets protobuf create the object before it fills the fields.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class BuyIntervalPaymentRequest : RequestBase
{
    [ProtoMember(10)] public int intervalPaymentId;
    [ProtoMember(20)] public EBuyIntervalPaymentType paymentType;
    /// <summary>
    /// Stays null when the caller passes no other ID.
    /// </summary>
    [ProtoMember(30)] public string? otherId;

    public BuyIntervalPaymentRequest() { }

    public BuyIntervalPaymentRequest(int intervalPaymentId, EBuyIntervalPaymentType paymentType = default, string? otherId = null)
    {
        this.intervalPaymentId = intervalPaymentId;
        this.paymentType = paymentType;
        this.otherId = otherId;
    }

    public override int Code => (int)RelayOperationCode.BuyIntervalPaymentOperation;
}

public enum EBuyIntervalPaymentType
{
    None = 0,
    FairBattle = 1,
}
