/*
 * Asks to start a test battle with AI; it needs no parameters.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class QuickStartTestAIBattleRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.QuickStartTestAIBattleOperation;
}
