/*
 * Sends one mail, made of a title and a content, to a list of receivers.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SendMailRequest : RequestBase
{
    [ProtoMember(10)] public List<string>? receivers;
    [ProtoMember(20)] public string? title;
    [ProtoMember(30)] public string? content;

    public SendMailRequest() { }

    /// <summary>
    /// Only the receivers are a required argument, and even they may be null.
    /// </summary>
    public SendMailRequest(List<string>? receivers, string? title = null, string? content = null)
    {
        this.receivers = receivers;
        this.title = title;
        this.content = content;
    }

    public override int Code => (int)RelayOperationCode.SendMailOperation;
}
