namespace ZarnGame.Client;

/// <summary>Outside of battles: the card's number stands in its table.</summary>
public class CardInfoDisplayOutOfBattle : CardInfoDisplayBase
{
    protected override void SetNumber(CardInfo cardInfo) => SetUpValue(cardInfo);

    /// <summary>A value of 0 stays blank, as in battle.</summary>
    public void SetUpValue(CardInfo cardInfo)
    {
        if (_numberText == null || cardInfo is not { CardEntity: { } row, CardLevelEntity: { } level }) return;
        _numberText.Content = $"{(int)level.paramList[row.DamageIndex]:#}";
    }
}
