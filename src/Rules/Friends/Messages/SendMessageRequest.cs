/*
 * Sends one chat text to a list of receiver keys over a given message channel.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendMessageRequest : RequestBase
{
    [ProtoMember(10)] public List<string>? receiveEntityKeys;
    /// <summary>
    /// If omitted, this is the enum value 0, which the reader also gets when the field is missing
    /// from the wire.
    /// </summary>
    [ProtoMember(20)] public MessageChannel messageChannel;
    [ProtoMember(30)] public string? messageStr;

    public SendMessageRequest() { }

    public SendMessageRequest(List<string>? receiveEntityKeys, MessageChannel messageChannel = default, string? messageStr = null)
    {
        this.receiveEntityKeys = receiveEntityKeys;
        this.messageChannel = messageChannel;
        this.messageStr = messageStr;
    }

    public override int Code => (int)RelayOperationCode.SendMessageOperation;
}
