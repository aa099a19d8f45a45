using Engine;

namespace ZarnGame.Client;

/// <summary>A card of a ranked player's deck. A click opens the card's info.</summary>
[NeedsRect]
public class CardInLeaderBoardDeckInfoPre : CardClickFunc
{
    [Part] private GeneralCard generalCard = null!;

    public void SetData(BattleRecordCardDBEntity? card)
    {
        cardData = card is null ? null : BaseCardExcelManager.Instance.GetDataByID(card.cardId);
        if (card is null || cardData is null) return;
        level = card.cardLevel;
        generalCard.InitBasicImage(cardData);
        generalCard.InitDecoration(cardData.id, level, showCardFuncTypeIcon: true, showName: false, showLevel: true, showCost: true);
    }
}
