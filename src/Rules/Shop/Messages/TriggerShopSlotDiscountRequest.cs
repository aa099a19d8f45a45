/*
 * Asks to trigger a slot discount for the named package; the name may be null and is then not
 * sent.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class TriggerShopSlotDiscountRequest : RequestBase
{
    [ProtoMember(1)] public string? packageName;

    public TriggerShopSlotDiscountRequest() { }

    public TriggerShopSlotDiscountRequest(string? packageName) => this.packageName = packageName;

    public override int Code => (int)RelayOperationCode.TriggerShopSlotDiscountOperation;
}
