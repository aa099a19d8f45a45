/*
 * Answers the discount request with a result and, if given, a package name.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class TriggerShopSlotDiscountResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode result;
    [ProtoMember(1)] public string? packageName;

    public TriggerShopSlotDiscountResponse() { }

    /// <summary>
    /// A caller that passes only a result leaves the name null, so readers must check it.
    /// </summary>
    public TriggerShopSlotDiscountResponse(GameOPResultCode result, string? packageName = null)
    {
        this.result = result;
        this.packageName = packageName;
    }

    public override int Code => (int)RelayOperationCode.TriggerShopSlotDiscountOperation;
}
