/*
 * Reports how a request to start a countdown ended. chestKey is 0 unless the sender passes one, so
 * check Result before using the key.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChestStartCountDownResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public int chestKey;

    public ChestStartCountDownResponse() { }

    public ChestStartCountDownResponse(GameOPResultCode result, int chestKey = 0)
    {
        Result = result;
        this.chestKey = chestKey;
    }

    public override int Code => (int)RelayOperationCode.ChestStartCountDownOperation;
}
