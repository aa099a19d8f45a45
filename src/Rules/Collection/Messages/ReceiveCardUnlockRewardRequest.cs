/*
 * Asks for the reward that a card gives at one of its levels; levelOfReward is the level claimed,
 * not the level the card has now.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveCardUnlockRewardRequest : RequestBase
{
    [ProtoMember(10)] public int cardID;
    [ProtoMember(20)] public int levelOfReward;

    public ReceiveCardUnlockRewardRequest() { }

    public ReceiveCardUnlockRewardRequest(int cardID, int levelOfReward = 0)
    {
        this.cardID = cardID;
        this.levelOfReward = levelOfReward;
    }

    public override int Code => (int)RelayOperationCode.ReceiveCardUnlockRewardOperation;
}
