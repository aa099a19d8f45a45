/*
 * Asks for the player's reward from one tournament run, named by seasonKey, under the operation
 * code its response shares.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class KnockoutGainRewardRequest : RequestBase
{
    [ProtoMember(10)] public int seasonKey;

    public KnockoutGainRewardRequest() { }

    public KnockoutGainRewardRequest(int seasonKey) => this.seasonKey = seasonKey;

    public override int Code => (int)RelayOperationCode.KnockoutGainRewardOperation;
}
