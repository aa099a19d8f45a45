namespace ZarnGame.Battle;

/// <summary>In a battle: the card's number is what its holder would do with it now.</summary>
public class CardInfoDisplay : CardInfoDisplayBase
{
    /// <summary>What playing it really takes: discounts count, and cards found on the board are free.</summary>
    protected override int? CostOf(CardInfo cardInfo) =>
        cardInfo is CardInfoBattle { Card: { } card } ? card.isFromDeck ? card.GetCost() : 0 : base.CostOf(cardInfo);

    /// <summary>A card without a main value shows no number rather than a zero.</summary>
    protected override void SetNumber(CardInfo cardInfo)
    {
        if (_numberText == null || cardInfo is not CardInfoBattle { Card: { } card, Player: { } player }) return;
        _numberText.Content = $"{CardDescription.MainValueNow(card, player):#}";
        var isDamage = card.cardBaseExcel is { DealsDamage: true };
        _numberText.Color = (isDamage ? player.GetAllRatio(EDamageSourceType.Other).attackPercentage * card.AttackRatio / 100 : 100) switch
        {
            > 100 => Palette.Good,
            < 100 => Palette.Bad,
            _ => Palette.Text,
        };
    }
}
