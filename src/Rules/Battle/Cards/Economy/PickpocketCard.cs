/*
 * Builds the pickpocket secret from the level row's param1 and level.
 */
namespace ZarnGame;

public class PickpocketCard() : SecretCardBase(EBuffType.Pickpocket)
{
    protected override AbilityBuffBase NewSecret() => new PickpocketSecretBuff((int)cardLevelExcel!.param1, cardLevelExcel.cardLevel);
}
