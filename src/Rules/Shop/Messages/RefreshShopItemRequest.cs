/*
 * Asks for a refresh of the shop and says what it is paid with, with the ad's key and outcome if
 * there was one.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class RefreshShopItemRequest : RequestBase
{
    [ProtoMember(2)] public RefreshResourceType ResourceType;
    [ProtoMember(3)] public int adKey;
    [ProtoMember(4)] public bool isRewarded;

    public RefreshShopItemRequest() { }

    public RefreshShopItemRequest(RefreshResourceType resourceType, int adKey = 0, bool isRewarded = false)
    {
        ResourceType = resourceType;
        this.adKey = adKey;
        this.isRewarded = isRewarded;
    }

    public override int Code => (int)RelayOperationCode.RefreshShopItemOperation;
}

public enum RefreshResourceType
{
    None = -1,
    /// <summary>
    /// Zero, so a request that never sets its resource type counts as Default and not as None.
    /// </summary>
    Default = 0,
    Ad = 1,
}
