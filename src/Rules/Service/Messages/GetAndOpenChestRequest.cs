/*
 * Asks to obtain a chest and open it in one step, for a given arena level.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetAndOpenChestRequest : RequestBase
{
    [ProtoMember(20)] public int arenaLv;
    [ProtoMember(30)] public string? chestType;

    public GetAndOpenChestRequest() { }

    /// <summary>
    /// The chest type is optional and is sent as null if omitted.
    /// </summary>
    public GetAndOpenChestRequest(int arenaLv, string? chestType = null)
    {
        this.arenaLv = arenaLv;
        this.chestType = chestType;
    }

    public override int Code => (int)RelayOperationCode.GetAndOpenChestOperation;
}
