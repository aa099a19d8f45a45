using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

/// <summary>The part of a <see cref="OpenChestResponse"/> that is worth logging.</summary>
[ProtoContract]
public sealed class OpenChestResponseLog
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public ChestDBEntity? chestBaseData;

    public OpenChestResponseLog() { }

    public OpenChestResponseLog(GameOPResultCode result, ChestDBEntity? chestBaseData = null)
    {
        Result = result;
        this.chestBaseData = chestBaseData;
    }
}
