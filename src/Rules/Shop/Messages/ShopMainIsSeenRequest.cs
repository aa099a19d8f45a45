/*
 * Reports that a shop group has been seen.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ShopMainIsSeenRequest : RequestBase
{
    [ProtoMember(10)] public string? shopGroupId;
    /// <summary>
    /// A number and not a bool; 0 unless the sender passes something else, and also when the field
    /// is absent from the message.
    /// </summary>
    [ProtoMember(20)] public int isForce;

    public ShopMainIsSeenRequest() { }

    public ShopMainIsSeenRequest(string? shopGroupId, int isForce = 0)
    {
        this.shopGroupId = shopGroupId;
        this.isForce = isForce;
    }

    public override int Code => (int)RelayOperationCode.ShopMainIsSeenOperation;
}
