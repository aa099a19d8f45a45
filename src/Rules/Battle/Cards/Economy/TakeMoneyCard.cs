/*
 * Takes the flat param1 of the card's level as the amount.
 */
namespace ZarnGame;

public class TakeMoneyCard() : MoneyTakingCard(EDamageSourceType.TakeMoney)
{
    protected override int GetAmount(PlayerBase caster) => (int)cardLevelExcel!.param1;
}
