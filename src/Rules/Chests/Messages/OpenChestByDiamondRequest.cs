/*
 * Asks to open a chest at once for diamonds. It names no price, because OpenChestByDiamondGOP
 * takes that from the chest.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class OpenChestByDiamondRequest : RequestBase
{
    [ProtoMember(10)] public int chestKey;

    public OpenChestByDiamondRequest() { }

    public OpenChestByDiamondRequest(int chestKey) => this.chestKey = chestKey;

    public override int Code => (int)RelayOperationCode.OpenChestByDiamondOperation;
}
