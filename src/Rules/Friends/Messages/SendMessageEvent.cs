/*
 * Delivers a single chat message as an event, together with a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendMessageEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public UserMessageDBEntity? gottenMessage;

    public SendMessageEvent() { }

    /// <summary>
    /// The message is null if the event is built from a result alone.
    /// </summary>
    public SendMessageEvent(GameOPResultCode result, UserMessageDBEntity? gottenMessage = null)
    {
        Result = result;
        this.gottenMessage = gottenMessage;
    }

    public override int Code => (int)RelayEventCode.SendMessageEvent;
}
