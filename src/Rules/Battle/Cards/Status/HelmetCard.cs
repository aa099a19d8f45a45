/*
 * Sets a HelmetBuff that takes param1 uncut, without a cast.
 */
namespace ZarnGame;

public class HelmetCard() : SecretCardBase(EBuffType.Helmet)
{
    protected override AbilityBuffBase NewSecret() => new HelmetBuff(cardLevelExcel!.param1);
}
