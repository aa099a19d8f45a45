/*
 * Asks to use an item, given by its ID, in a certain number, which is 0 unless the caller sets it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UsePlayerItemRequest : RequestBase
{
    [ProtoMember(10)] public string? itemID;
    [ProtoMember(20)] public int useNum;

    public UsePlayerItemRequest() { }

    public UsePlayerItemRequest(string? itemID, int useNum = 0)
    {
        this.itemID = itemID;
        this.useNum = useNum;
    }

    public override int Code => (int)RelayOperationCode.UsePlayerItemOperation;
}
