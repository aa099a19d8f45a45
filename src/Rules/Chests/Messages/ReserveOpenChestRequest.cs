/*
 * Asks to queue an idle chest behind the one that is counting down; resource tells whether the
 * privilege or an ad is used for it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReserveOpenChestRequest : RequestBase
{
    [ProtoMember(10)] public int chestKey;
    [ProtoMember(20)] public ReserveChestResourceType resource;
    [ProtoMember(30)] public int adKey;
    [ProtoMember(40)] public bool isRewarded;

    public ReserveOpenChestRequest() { }

    public ReserveOpenChestRequest(int chestKey, ReserveChestResourceType resource = default, int adKey = 0, bool isRewarded = false)
    {
        this.chestKey = chestKey;
        this.resource = resource;
        this.adKey = adKey;
        this.isRewarded = isRewarded;
    }

    public override int Code => (int)RelayOperationCode.ReserveOpenChestOperation;
}

/// <summary>
/// No member has the value 0, so the constructor's default resource equals none of these and
/// callers should pass one.
/// </summary>
public enum ReserveChestResourceType
{
    none = -1,
    Priviledge = 1,
    Ad = 2,
}
