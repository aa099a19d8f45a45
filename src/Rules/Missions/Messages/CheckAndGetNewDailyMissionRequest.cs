/*
 * Asks for the daily missions with an operation code alone, adding no serialized member of its
 * own.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CheckAndGetNewDailyMissionRequest : RequestBase
{
    // Not sent.
    public int notUseValue;

    public override int Code => (int)RelayOperationCode.CheckAndGetNewDailyMissionOperation;
}
