/*
 * Asks to join the union with the given key. The optional arguments add a message for a pending
 * application, or mark an invitation and its inviter; with the key alone, neither is set.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class JoinUnionRequest : RequestBase
{
    [ProtoMember(10)] public int unionKey;
    [ProtoMember(20)] public string? pendingMessage;
    [ProtoMember(30)] public bool isInvited;
    [ProtoMember(40)] public string? inviterKey;

    public JoinUnionRequest() { }

    public JoinUnionRequest(int unionKey, string? pendingMessage = null, bool isInvited = false, string? inviterKey = null)
    {
        this.unionKey = unionKey;
        this.pendingMessage = pendingMessage;
        this.isInvited = isInvited;
        this.inviterKey = inviterKey;
    }

    public override int Code => (int)RelayOperationCode.JoinUnionOperation;
}
