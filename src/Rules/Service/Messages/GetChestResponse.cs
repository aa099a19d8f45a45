/*
 * Returns the chest that was obtained, with a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetChestResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ChestDBEntity? Chest;

    public GetChestResponse() { }

    /// <summary>
    /// A failure needs only its code; the chest is then null.
    /// </summary>
    public GetChestResponse(GameOPResultCode result, ChestDBEntity? chest = null)
    {
        Result = result;
        Chest = chest;
    }

    public override int Code => (int)RelayOperationCode.GetChestOperation;
}
