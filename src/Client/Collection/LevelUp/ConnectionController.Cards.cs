/*
 * Offers short entry points that build the handler for raising a card or receiving an unlock
 * reward and send it at once.
 */
namespace ZarnGame.Client;

public partial class ConnectionController
{
    public void SendLevelUpCardRequest(int cardID, int levelOffset, Action<LevelUpCardResponse>? callBack = null) =>
        new LevelUpCardRequestAndResponseHandler(cardID, levelOffset, callBack).Send();

    public void SendReceiveUnlockCardRewardRequest(int cardID, int level) => new ReceiveCardUnlockRewardRequestAndResponseHandler(cardID, level).Send();
}
