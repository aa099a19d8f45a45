/*
 * Delivers one mail as an event, together with a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveMailEvent : EventBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    /// <summary>
    /// Stays null when the event is built from a result alone.
    /// </summary>
    [ProtoMember(20)] public MailDBEntity? Mail;

    public ReceiveMailEvent() { }

    public ReceiveMailEvent(GameOPResultCode result, MailDBEntity? mail = null)
    {
        Result = result;
        Mail = mail;
    }

    public override int Code => (int)RelayEventCode.ReceiveMailEvent;
}
