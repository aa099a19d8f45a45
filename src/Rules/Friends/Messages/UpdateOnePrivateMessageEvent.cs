/*
 * Delivers a list of private chat messages as an event, where SendMessageEvent carries a single
 * one.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class UpdateOnePrivateMessageEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<UserMessageDBEntity>? gottenMessages;

    public UpdateOnePrivateMessageEvent() { }

    /// <summary>
    /// The list is null if omitted, and an empty one also arrives as null.
    /// </summary>
    public UpdateOnePrivateMessageEvent(GameOPResultCode result, List<UserMessageDBEntity>? gottenMessages = null)
    {
        Result = result;
        this.gottenMessages = gottenMessages;
    }

    public override int Code => (int)RelayEventCode.UpdateOnePrivateMessageEvent;
}
