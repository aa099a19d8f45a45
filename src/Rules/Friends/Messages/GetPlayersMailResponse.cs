/*
 * Answers GetPlayersMailRequest with a result code and one flat list of mails, not grouped by
 * player.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetPlayersMailResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public List<MailDBEntity>? mails;

    public GetPlayersMailResponse() { }

    /// <summary>
    /// A result can be sent alone, which leaves mails null.
    /// </summary>
    public GetPlayersMailResponse(GameOPResultCode result, List<MailDBEntity>? mails = null)
    {
        Result = result;
        this.mails = mails;
    }

    public override int Code => (int)RelayOperationCode.GetPlayersMailOperation;
}
