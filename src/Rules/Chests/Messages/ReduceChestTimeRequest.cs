/*
 * Asks to cut a chest's countdown in return for an ad. ReduceChestTimeGOP refuses every resource
 * except Ad.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReduceChestTimeRequest : RequestBase
{
    [ProtoMember(10)] public int chestKey;
    [ProtoMember(20)] public ReduceChestTimeResourceType resource;
    [ProtoMember(30)] public int adKey;
    [ProtoMember(40)] public bool isRewarded;

    public ReduceChestTimeRequest() { }

    public ReduceChestTimeRequest(int chestKey, ReduceChestTimeResourceType resource = default, int adKey = 0, bool isRewarded = false)
    {
        this.chestKey = chestKey;
        this.resource = resource;
        this.adKey = adKey;
        this.isRewarded = isRewarded;
    }

    public override int Code => (int)RelayOperationCode.ReduceChestTimeOperation;
}

/// <summary>
/// No member has the value 0, so a request built without a resource holds neither none nor Ad and
/// is refused.
/// </summary>
public enum ReduceChestTimeResourceType
{
    none = -1,
    Ad = 1,
}
