/*
 * Asks to collect all rewards of one mail, which is identified by its integer key.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ObtainMailAllRewardRequest : RequestBase
{
    [ProtoMember(5)] public int MailKey;

    public ObtainMailAllRewardRequest() { }

    public ObtainMailAllRewardRequest(int mailKey) => MailKey = mailKey;

    public override int Code => (int)RelayOperationCode.ObtainMailAllRewardOperation;
}
