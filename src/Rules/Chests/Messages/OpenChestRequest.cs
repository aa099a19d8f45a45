/*
 * Names the chest to open by its key alone; OpenChestGOP refuses it while the countdown still
 * runs.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class OpenChestRequest : RequestBase
{
    [ProtoMember(10)] public int chestKey;

    public OpenChestRequest() { }

    public OpenChestRequest(int chestKey) => this.chestKey = chestKey;

    public override int Code => (int)RelayOperationCode.OpenChestOperation;
}
