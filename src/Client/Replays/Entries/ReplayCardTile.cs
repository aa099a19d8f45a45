using Engine;

namespace ZarnGame.Client;

/// <summary>A small card of a recorded deck. A click opens its information.</summary>
[NeedsRect]
public abstract class ReplayCardTile : CardClickFunc
{
    [Part] public Text levelText = null!;

    public void SetData(BattleRecordCardDBEntity card)
    {
        cardData = BaseCardExcelManager.Instance.GetDataByID(card.cardId);
        level = card.cardLevel;
        levelText.Content = ReplayTexts.Get("Level", card.cardLevel);
        Draw(card.cardId, card.cardLevel);
    }

    protected abstract void Draw(int cardId, int cardLevel);
}
