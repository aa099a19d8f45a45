/*
 * Asks to start the countdown of the chest that chestKey names; the response carries the same
 * operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChestStartCountDownRequest : RequestBase
{
    [ProtoMember(10)] public int chestKey;

    public ChestStartCountDownRequest() { }

    public ChestStartCountDownRequest(int chestKey) => this.chestKey = chestKey;

    public override int Code => (int)RelayOperationCode.ChestStartCountDownOperation;
}
