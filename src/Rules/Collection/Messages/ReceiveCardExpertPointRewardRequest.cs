/*
 * Asks for the reward of a card at a number of uses; card and count together name the reward, as
 * they do in CardExpertPointExcelEntity.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReceiveCardExpertPointRewardRequest : RequestBase
{
    [ProtoMember(10)] public int cardID;
    [ProtoMember(20)] public int useTime;

    public ReceiveCardExpertPointRewardRequest() { }

    public ReceiveCardExpertPointRewardRequest(int cardID, int useTime = 0)
    {
        this.cardID = cardID;
        this.useTime = useTime;
    }

    public override int Code => (int)RelayOperationCode.ReceiveCardExpertPointRewardOperation;
}
