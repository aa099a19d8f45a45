using Engine;

namespace ZarnGame.Client;

/// <summary>A card of a deck with its level, or an unknown one. A click opens its information.</summary>
[NeedsRect]
public abstract class KnockoutCardView : CardClickFunc
{
    [Part] private Text levelText = null!;

    public void SetData(BattleRecordCardDBEntity card) => Show(card.cardId, card.cardLevel);

    public void SetData(CardDBEntity card) => Show(card.CardID, card.CardLevel);

    public void SetData() => Show(-1, 1);

    /// <summary>Draws <see cref="CardClickFunc.cardData"/>, which is <c>null</c> for an unknown card.</summary>
    protected abstract void Draw();

    private void Show(int cardId, int cardLevel)
    {
        cardData = BaseCardExcelManager.Instance.GetDataByID(cardId);
        level = cardLevel;
        levelText.Content = cardData is null ? "" : ReplayTexts.Get("Level", cardLevel);
        Draw();
    }
}
