/*
 * Asks for a logout and adds no fields of its own.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LogOutRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.LogOutOperation;
    public override bool HandleEventWhenNotFullLogin => true;
}
