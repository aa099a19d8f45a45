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
        _numberText.Content = $"{ValueNow(card, player):#}";
        var isDamage = card.cardBaseExcel is { DealsDamage: true };
        _numberText.Color = (isDamage ? player.GetAllRatio(EDamageSourceType.Other).attackPercentage * card.AttackRatio / 100 : 100) switch
        {
            > 100 => Palette.Good,
            < 100 => Palette.Bad,
            _ => Palette.Text,
        };
    }

    /// <summary>The card's main value; damage with the current bonuses of card and holder, before any defence.</summary>
    public static int ValueNow(AbstractZarnCardBase card, PlayerBase player)
    {
        if (card is not { cardBaseExcel: { } row, cardLevelExcel: { } level }) return 0;
        var value = (int)level.paramList[row.DamageIndex];
        return row.DealsDamage
            ? CardDescription.ValueNow(row, EDamageType.NormalDamage, (int)(card.CardEffectRatio / 100 * (card.AttackRatio / 100 * value)), player)
            : value;
    }
}
